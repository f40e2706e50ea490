namespace Game.State;

/// <summary>The keys of the combined query after the start.</summary>
public static class AllGet
{
    public const string GetMail = "GetMail";
    public const string GetOpen = "GetOpen";
    public const string GetHdSetting = "GetHdSetting";
    public const string GetRank = "GetRank";
    public const string GetRankRule = "GetRankRule";
    public const string GetInviteCode = "GetInviteCode";
    public const string GetClan = "GetClan";
    public const string GetBWHD = "GetBWHD";
    public const string GetTrialHDRank = "GetTrialHDRank";
    public const string GetTrialHDRankRule = "GetTrialHDRankRule";
    public const string GetScoreRank = "GetScoreRank";
    public const string GetFriend = "GetFriend";
}
