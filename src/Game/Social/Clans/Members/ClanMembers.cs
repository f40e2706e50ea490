using Messages;

namespace Game.Social;

/// <summary>Reads a member's record for the screens.</summary>
public static class ClanMembers
{
    extension(ClanMemModel member)
    {
        /// <summary>0 if the record lacks it.</summary>
        public int Info(string key) => (int)ObjectConvert.toDouble(member.Infos.GetValueOrDefault(key, "0"));

        /// <summary>Without markup. A member without a name gets a new number each time.</summary>
        public string ShownName => member.Name != "" ? Markup.Escape(member.Name)
            : LocalizedUtils.Format("江湖小虾米{0}", 9999 + IntConvert.toCCRandomIndex(999));

        /// <summary>The player's own row shows his current data, not those of his last upload.</summary>
        public ListedPlayer Listed(EducationData hub) => member.UserId == hub.accountData?.userId
            ? ListedPlayer.Own(hub)
            : new(false, member.Name, member.Info("aId"), hub.getTitleDataByRankModel(member.Info("tId"), member.Info("ttt")));

        public int Stage(EducationData hub) =>
            member.UserId == hub.accountData?.userId ? hub.chapterData!.maxStage : member.Info("maxStage");
    }
}
