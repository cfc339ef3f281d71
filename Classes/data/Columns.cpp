#include "data/Columns.h"

#include <rapidjson/document.h>

#include <algorithm>
#include <cstdlib>

#include "base/Log.h"

namespace {
// In the order of the version types.
constexpr const char* kEditions[] = {"_Gp", "_Drelk_Normal", "_Drelk_TF_QV", "_Drelk_TF_JR", "_Drelk_Ios", "_Ios"};
}  // namespace

// No price, time or id comes near: whoever reckons with it must not run over.
static int sane(long long number) {
    constexpr int most = 9999999;
    return static_cast<int>(std::clamp<long long>(number, -most, most));
}

std::vector<int> intsOfJson(const std::string& text) {
    // Hundreds of these short lists are read at the start: the document lives on the stack.
    char memory[2048];
    rapidjson::MemoryPoolAllocator<> pool(memory, sizeof memory);
    rapidjson::Document list(&pool, 256);
    list.Parse(text.data(), text.size());
    return list.HasParseError() ? std::vector<int>() : intsOf(list);
}

std::vector<int> intsOf(const Json& list) {
    std::vector<int> out;
    if (!list.IsArray()) return out;
    out.reserve(list.Size());
    for (const Json& item : list.GetArray()) out.push_back(sane(item.IsInt() ? item.GetInt() : 0));
    return out;
}

std::vector<std::string> piecesOf(const std::string& text, const std::string& separator) {
    const char* const spaces = " \t\n\r\v\f";
    const auto first = text.find_first_not_of(spaces);
    if (first == std::string::npos) return {};
    const std::string word = text.substr(first, text.find_first_of(spaces, first) - first);
    if (separator.empty()) return {word};
    std::vector<std::string> pieces;
    for (std::string::size_type from = 0, to = 0; to != std::string::npos; from = to + separator.size()) {
        to = word.find(separator, from);
        pieces.push_back(word.substr(from, to - from));
    }
    return pieces;
}

std::set<std::string>* Cells::asked_ = nullptr;

const Json* Cells::cell(const char* column) const {
    if (asked_) asked_->insert(std::string(file_) + " " + column);
    auto it = row_.FindMember(column);
    return it == row_.MemberEnd() ? nullptr : &it->value;
}

void Cells::fault(const char* column, const char* wanted) const {
    eng::logWarn("res/config/%s, row %d: \"%s\" should be %s", file_, key_, column, wanted);
}

bool Cells::has(const char* column) const { return cell(column) != nullptr; }

int Cells::number(const char* column) const {
    const Json* value = cell(column);
    if (!value) return 0;
    if (value->IsInt()) return sane(value->GetInt());
    fault(column, "a whole number");
    return 0;
}

std::string Cells::text(const char* column) const {
    const Json* value = cell(column);
    if (!value) return {};
    if (value->IsString()) return {value->GetString(), value->GetStringLength()};
    fault(column, "a text");
    return {};
}

LangText Cells::lang(const std::string& column, const char* cn, const char* en, const std::string& folder) const {
    return {folder + text((column + cn).c_str()), folder + text((column + en).c_str())};
}

EditionInt Cells::editionInts(const std::string& column) const {
    EditionInt out;
    for (std::size_t i = 0; i < out.values.size(); ++i) out.values[i] = number((column + kEditions[i]).c_str());
    return out;
}

EditionText Cells::editionTexts(const std::string& column, const char* absent) const {
    EditionText out;
    for (std::size_t i = 0; i < out.values.size(); ++i) {
        const std::string name = column + kEditions[i];
        const Json* value = cell(name.c_str());
        if (!value) {
            out.values[i] = absent;
        } else if (value->IsInt()) {
            out.values[i] = value->GetInt() < 1 ? "null" : std::to_string(value->GetInt());
        } else {
            out.values[i] = text(name.c_str());
        }
    }
    return out;
}

std::vector<int> Cells::ints(const char* column) const { return intsOfJson(text(column)); }

std::vector<int> Cells::joinedInts(const char* column) const {
    std::vector<int> out;
    for (const std::string& piece : piecesOf(text(column))) out.push_back(sane(std::atoll(piece.c_str())));
    return out;
}

void Cells::fill(const char* column, const std::vector<int>& from, int* to, std::size_t count) const {
    if (from.size() < count && has(column)) {
        fault(column, ("a list of " + std::to_string(count) + " numbers").c_str());
    }
    for (std::size_t i = 0; i < count && i < from.size(); ++i) to[i] = from[i];
}
