/*
 * Reads single cells of a table row into numbers, texts, lists and values per edition. Every read
 * passes through `cell`, which also notes the column when noting is on. An absent cell quietly
 * gives 0 or empty, while one of the wrong kind is logged by `fault` first.
 */
#include "data/Columns.h"

#include <rapidjson/document.h>

#include <algorithm>

#include "base/Log.h"
#include "basics/TovUtils.h"

using tov::TovUtils;

namespace {
// In the order of the version types.
constexpr const char* kEditions[] = {"_Gp", "_Drelk_Normal", "_Drelk_TF_QV", "_Drelk_TF_JR", "_Drelk_Ios", "_Ios"};
}  // namespace

std::set<std::string>* Cells::asked_ = nullptr;

const Json* Cells::cell(const char* column) const {
    // Noted before the lookup, so columns that the row lacks are recorded too.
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
    // A fraction such as 1.5 or a number in quotes is no int here: it is logged and read as 0.
    if (value->IsInt()) return TovUtils::sane(value->GetInt());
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
    // The folder is put in front even of an empty cell, so a missing picture gives the folder
    // alone.
    return {folder + text((column + cn).c_str()), folder + text((column + en).c_str())};
}

EditionInt Cells::editionInts(const std::string& column) const {
    EditionInt out;
    // The place in `kEditions` is the version type less 1, as `EditionColumn::of` expects: "_Gp"
    // is type 1.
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
            // 12 becomes "12", while 0 and -1 become "null", which means not in this edition.
            out.values[i] = value->GetInt() < 1 ? "null" : std::to_string(value->GetInt());
        } else {
            out.values[i] = text(name.c_str());
        }
    }
    return out;
}

std::vector<int> Cells::ints(const char* column) const { return TovUtils::getIntArrByJsonStr(text(column)); }

std::vector<int> Cells::joinedInts(const char* column) const {
    std::vector<int> out = TovUtils::SplitStringToInt(text(column), ",");
    std::ranges::transform(out, out.begin(), TovUtils::sane);
    return out;
}

void Cells::fill(const char* column, const std::vector<int>& from, int* to, std::size_t count) const {
    // For three wanted numbers, "5,6" is logged and gives 5, 6, 0. An absent column gives zeros
    // without a log line, and surplus numbers are dropped silently.
    if (from.size() < count && has(column)) {
        fault(column, ("a list of " + std::to_string(count) + " numbers").c_str());
    }
    for (std::size_t i = 0; i < count && i < from.size(); ++i) to[i] = from[i];
}
