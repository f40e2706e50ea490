/*
 * Holds a Chinese sentence that calls the player to a match.
 */
namespace Game.Data;

partial class LocalizableDefineKey
{
    public const string LocalNotificationContentLogin = "对手已经就位了，不来比一场吗";
}
