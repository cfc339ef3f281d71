/*
 * Simulates clouds of particles and draws each particle as two triangles. A JSON file is read once
 * per name into a Cloud of settings, which all nodes of that name share. Each node has a State
 * with its own particles: onEnter starts it and schedules step, which moves the particles, removes
 * the old and makes new ones. draw only reads that state and works out size, sway and colour from
 * each particle's age.
 */
#include "draw/Particles.h"

#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <numbers>
#include <random>
#include <unordered_map>

#include "base/Log.h"
#include "store/Files.h"

namespace eng {
namespace {

constexpr float kDegree = std::numbers::pi_v<float> / 180;

struct Range {
    float from = 0, to = 0;
};

// What a file says (PARTICLES.md).
struct Cloud {
    std::vector<std::string> pictures;
    // Times are in seconds. A negative duration goes on for ever, `grow` is the factor on the size
    // at the end of a life, `ahead` is how much is played before the first frame, and a `position`
    // of 0 leaves particles where they set out when the node moves on.
    float count = 30, duration = -1, grow = 1, ahead = 0, position = 0;
    bool burst = false, add = false;
    // The area is x, y, width and height around the node; sway is how far to the side and how many
    // seconds a swing takes.
    float area[4] = {}, gravity[2] = {}, sway[2] = {};
    Range life{1, 1}, angle{90, 90}, speed, radial, tangential, size, turn, spin;
    // Spread evenly over a life and blended in between; these stay white for the first half and
    // then fade out.
    std::vector<Color> colors{{255, 255, 255}, {255, 255, 255}, {255, 255, 255, 0}};
};

// Does all its work in the constructor. Fields that the file does not name keep the defaults of
// Cloud, and so does everything when the file cannot be parsed.
class CloudReader {
  public:
    CloudReader(const std::string& file, Cloud& cloud) : file_(file) {
        std::string text = Files::readText(file);
        rapidjson::Document all;
        all.Parse<rapidjson::kParseCommentsFlag | rapidjson::kParseTrailingCommasFlag>(text.c_str(), text.size());
        if (all.HasParseError() || !all.IsObject()) {
            logWarn("%s: %s", file.c_str(),
                    text.empty() ? "missing" : rapidjson::GetParseError_En(all.GetParseError()));
            return;
        }
        for (const auto& field : all.GetObject()) read(field.name.GetString(), field.value, cloud);
    }

  private:
    using Value = rapidjson::Value;

    void read(const std::string& name, const Value& value, Cloud& cloud) {
        const std::pair<const char*, Range*> ranges[] = {{"life", &cloud.life},
                                                         {"angle", &cloud.angle},
                                                         {"speed", &cloud.speed},
                                                         {"radial", &cloud.radial},
                                                         {"tangential", &cloud.tangential},
                                                         {"size", &cloud.size},
                                                         {"turn", &cloud.turn},
                                                         {"spin", &cloud.spin}};
        const std::pair<const char*, float*> numbers[] = {{"count", &cloud.count},       {"duration", &cloud.duration},
                                                          {"grow", &cloud.grow},         {"ahead", &cloud.ahead},
                                                          {"position", &cloud.position}, {"gravity", cloud.gravity},
                                                          {"sway", cloud.sway},          {"area", cloud.area}};
        // A single number is both ends of the range: a speed of 50 becomes 50 to 50, and then
        // every draw gives 50.
        for (auto [known, range] : ranges) {
            if (name != known) continue;
            float both[2] = {};
            take(name, value, both, value.IsArray() ? 2 : 1);
            *range = {both[0], value.IsArray() ? both[1] : both[0]};
            return;
        }
        for (auto [known, number] : numbers) {
            if (name == known) return take(name, value, number, name == "area" ? 4 : value.IsArray() ? 2 : 1);
        }
        if (name == "burst" && value.IsBool()) {
            cloud.burst = value.GetBool();
        } else if (name == "blend" && value.IsString()) {
            cloud.add = value.GetString() == std::string("add");
        } else if (name == "picture" && value.IsString()) {
            cloud.pictures = {value.GetString()};
        } else if (name == "picture" && value.IsArray()) {
            for (const Value& one : value.GetArray()) cloud.pictures.push_back(one.IsString() ? one.GetString() : "");
        } else if (name == "colors" && value.IsArray() && !value.Empty()) {
            cloud.colors.clear();
            for (const Value& one : value.GetArray()) {
                std::string text = one.IsString() ? one.GetString() : "";
                // Six digits get full alpha: ff8000 is read as ff8000ff, which makes red 255,
                // green 128, blue 0 and alpha 255.
                unsigned long c = std::strtoul((text.size() == 6 ? text + "ff" : text).c_str(), nullptr, 16);
                cloud.colors.push_back({static_cast<uint8_t>(c >> 24), static_cast<uint8_t>(c >> 16),
                                        static_cast<uint8_t>(c >> 8), static_cast<uint8_t>(c)});
            }
        } else {
            logWarn("%s: \"%s\" is unknown or of the wrong kind", file_.c_str(), name.c_str());
        }
    }

    void take(const std::string& name, const Value& value, float* to, unsigned count) {
        bool right = count == 1 ? value.IsNumber() : value.IsArray() && value.Size() == count;
        for (unsigned i = 0; right && i < count; i++) {
            const Value& one = count == 1 ? value : value[i];
            right = one.IsNumber();
            if (right) to[i] = one.GetFloat();
        }
        if (!right) logWarn("%s: \"%s\" needs %u numbers", file_.c_str(), name.c_str(), count);
    }

    // Refers to the caller's string, which need only last as long as the constructor runs.
    const std::string& file_;
};

// A file is read at the first request for its name and never again, even if that failed. The map
// does not move its elements when it grows, so a State can keep a pointer to its Cloud.
const Cloud& cloudOf(const std::string& plist) {
    static std::unordered_map<std::string, Cloud> clouds;
    auto [found, fresh] = clouds.try_emplace(plist);
    if (fresh) CloudReader(plist + ".json", found->second);
    return found->second;
}

struct Particle {
    // `at` is relative to where the particle set out, not a place on the screen.
    Vec2 at, speed, home;  // home: where the node was on the screen when it set out
    float age = 0, life = 1, width = 0, turn = 0, spin = 0, radial = 0, tangential = 0, phase = 0;
    int picture = 0;
};

}  // namespace

struct Particles::State {
    const Cloud* cloud = nullptr;
    std::vector<Hold<SpriteFrame>> frames;
    std::vector<Particle> flying;
    // `due` holds the particles owed, with the fraction that carries over to the next step.
    float age = 0, due = 0;
    bool making = true, removes = false;

    float draw(Range range) {
        // One sequence with a fixed seed for all clouds together: the chances of one depend on
        // what the others drew before.
        static std::minstd_rand numbers(20211);  // not the game's: its chances stay as they are
        return range.from + (range.to - range.from) * std::uniform_real_distribution<float>(0, 1)(numbers);
    }

    void add(Vec2 home) {
        const Cloud& c = *cloud;
        Particle one;
        one.home = home;
        one.at = {c.area[0] + draw({0, c.area[2]}), c.area[1] + draw({0, c.area[3]})};
        float angle = draw(c.angle) * kDegree;
        one.speed = Vec2{std::cos(angle), std::sin(angle)} * draw(c.speed);
        // The age is divided by this, so it must not be 0.
        one.life = std::max(0.01f, draw(c.life));
        // With 3 frames this draws from 0 to 2.99 and cuts to 0, 1 or 2; without the small
        // deduction a 3 could come out, past the end.
        one.picture = static_cast<int>(draw({0, static_cast<float>(frames.size()) - 0.01f}));
        // Without a size in the file the picture's own width counts.
        one.width = c.size.to > 0 ? draw(c.size) : frames[static_cast<size_t>(one.picture)]->size().width;
        one.turn = draw(c.turn);
        one.spin = draw(c.spin);
        one.radial = draw(c.radial);
        one.tangential = draw(c.tangential);
        one.phase = draw({0, 2 * std::numbers::pi_v<float>});
        flying.push_back(one);
    }

    // The order matters: old particles move and die first, which makes room under the limit, and
    // new ones are added after that, so they are first shown at age 0 where they set out.
    void step(float dt, Vec2 home) {
        const Cloud& c = *cloud;
        for (Particle& one : flying) {
            one.age += dt;
            Vec2 pull{c.gravity[0], c.gravity[1]};
            float far = one.at.length();
            // Too near the centre there is no direction to push in, and the division would blow
            // up.
            if (far > 0.01f) {
                Vec2 out = one.at * (1 / far);
                // The second vector is the outward one turned a quarter to the left: (1, 0)
                // becomes (0, 1).
                pull += out * one.radial + Vec2{-out.y, out.x} * one.tangential;
            }
            one.speed += pull * dt;
            one.at += one.speed * dt;
            one.turn += one.spin * dt;
        }
        std::erase_if(flying, [](const Particle& one) { return one.age >= one.life; });
        if (!making || frames.empty()) return;
        age += dt;
        if (c.burst) {
            for (int i = 0; i < static_cast<int>(c.count); i++) add(home);
            making = false;
            return;
        }
        // Makes as many as die on average: 30 particles that live 1 to 2 seconds need 20 a second,
        // so a step of 0.1 seconds adds 2.
        due += dt * c.count / std::max(0.01f, (c.life.from + c.life.to) / 2);
        // What is owed is used up even when the cloud is full; otherwise it would pile up and come
        // out in a rush later.
        for (; due >= 1; due--) {
            if (static_cast<float>(flying.size()) < c.count) add(home);
        }
        if (c.duration >= 0 && age >= c.duration) making = false;
    }

    Color color(const Particle& one) const {
        const std::vector<Color>& all = cloud->colors;
        // With three colours, three quarters of a life give 1.5: halfway between the second and
        // the third. There is at least one colour, since the reader refuses an empty list, and
        // with just one both indices are 0.
        float at = std::min(one.age / one.life, 1.0f) * static_cast<float>(all.size() - 1);
        size_t i = std::min(static_cast<size_t>(at), all.size() - 1), j = std::min(i + 1, all.size() - 1);
        float part = at - static_cast<float>(i);
        auto mix = [&](uint8_t a, uint8_t b) { return static_cast<uint8_t>(std::lround(a + (b - a) * part)); };
        return {mix(all[i].r, all[j].r), mix(all[i].g, all[j].g), mix(all[i].b, all[j].b), mix(all[i].a, all[j].a)};
    }
};

Particles::Particles() : state_(std::make_unique<State>()) {}
Particles::~Particles() = default;
Particles* Particles::create(const std::string& plist) { return make<Particles>(plist); }

bool Particles::init(const std::string& plist) {
    state_->cloud = &cloudOf(plist);
    for (const std::string& picture : state_->cloud->pictures) state_->frames.push_back(SpriteFrame::get(picture));
    return true;
}

void Particles::restart() {
    State& s = *state_;
    s.flying.clear();
    s.age = s.due = 0;
    s.making = true;
    // Plays the time ahead in small steps, so that snow, say, already fills its area when it is
    // first seen: 2 seconds take about 40 steps.
    for (float t = 0; t < s.cloud->ahead; t += 0.05f) s.step(0.05f, toWorld({}));
}

void Particles::setRemoveWhenDone(bool on) { state_->removes = on; }
bool Particles::alive() const { return state_->making || !state_->flying.empty(); }

void Particles::onEnter() {
    Node::onEnter();
    // The age grows with the steps, so a cloud that was already running goes on where it stopped
    // instead of starting anew.
    if (state_->age == 0) restart();
    // By name: it enters again each time a covered scene comes back.
    every(0, "particles", [this](float dt) {
        // After a long pause the cloud moves on by a tenth of a second at most, rather than
        // leaping.
        state_->step(std::min(dt, 0.1f), toWorld({}));
        if (state_->removes && !alive()) removeFromParent();
    });
}

void Particles::draw(Renderer& renderer) {
    const State& s = *state_;
    if (s.cloud->add) renderer.setBlend(Blend::add());
    Affine here = renderer.placing();
    // A node scaled to nothing has no inverse, and nothing of it could be seen.
    if (!here.invertible()) return;
    Affine back = here.inverse();
    Vec2 now = here.apply({});
    for (const Particle& one : s.flying) {
        Vec2 at = one.at;
        // The home is in screen coordinates and is brought back into the node's own, so the
        // particle stays put while the node moves. If the node is still there, the result would be
        // the origin and can be left out.
        if (static_cast<int>(s.cloud->position) == 0 && one.home != now) at += back.apply(one.home);
        // Half the width, as the corners lie on both sides of the centre. A width of 40 with
        // `grow` at 0.5 gives 15 at half of its life, so the picture is 30 wide.
        float way = one.age / one.life, width = one.width * (1 + (s.cloud->grow - 1) * way) / 2;
        if (s.cloud->sway[1] > 0) {
            float round = 2 * std::numbers::pi_v<float> / s.cloud->sway[1];
            at.x += s.cloud->sway[0] * std::sin(one.phase + one.age * round);
        }
        const SpriteFrame& frame = *s.frames[static_cast<size_t>(one.picture)];
        float height = width * frame.size().height / std::max(frame.size().width, 1.0f);
        float turn = one.turn * kDegree;
        Vec2 along = Vec2{std::cos(turn), std::sin(turn)} * width, up = Vec2{-std::sin(turn), std::cos(turn)} * height;
        Color color = s.color(one);
        // Picture coordinates run downwards, so the lower corners get a v of 1.
        const Vertex corners[] = {{at - along - up, frame.uv({0, 1}), color},
                                  {at + along - up, frame.uv({1, 1}), color},
                                  {at + along + up, frame.uv({1, 0}), color},
                                  {at - along + up, frame.uv({0, 0}), color}};
        const uint16_t order[] = {0, 1, 2, 0, 2, 3};
        renderer.triangles(frame.texture(), corners, order);
    }
}

}  // namespace eng
