/*
 * Finds the avatar for the given user's avatar id through educationNode's own player data.
 */
using EducationUI;
using Messages;

namespace CommonUI;

partial class AvatarNode
{
    public void reloadPlayer(EducationNode educationNode, RankGetUserModel playerObject) =>
        reloadAvatar(educationNode.mainData.playerData.AvatarOrDefault(playerObject.UserAvatarId));
}
