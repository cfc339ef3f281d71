#include "player/Player.h"

std::string Player::getMessageById(int id) const {
    const MessageData* message = tables.messages.getMessageDataByID(id);
    return message ? message->info.text() : "";
}
