using Messages;

namespace Game.Social;

/// <summary>The texts of clan messages.</summary>
public static class ClanTexts
{
    extension(ClanMemModel member)
    {
        public static string GetRoleName(int roleId) => roleId switch
        {
            UserClanRole.Admin => LocalizedUtils.Format("掌门"),
            UserClanRole.Normal => LocalizedUtils.Format("弟子"),
            UserClanRole.GM => LocalizedUtils.Format("长老"),
            _ => "",
        };

        public string roleName => ClanMemModel.GetRoleName(member.Role);
    }

    extension(ClanMessageModel message)
    {
        /// <summary>Null unless the message is about the player's own place in the clan.</summary>
        public string? getMsg() => message.MId switch
        {
            7 => LocalizedUtils.Format("您已被提升为门派长老，可以协助掌门处理门派事务了"),
            8 => LocalizedUtils.Format("您已被降职为门派弟子"),
            9 => LocalizedUtils.Format("您已被传授为门派掌门"),
            _ => null,
        };
    }
}
