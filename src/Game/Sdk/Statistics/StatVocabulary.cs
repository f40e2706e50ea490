namespace Game.Sdk;

/// <summary>How a play period ended; the quit report uses Kill.</summary>
public static class LogoutMethod
{
    public const int Normal = 1;
    public const int Kill = 3;
    public const int Timeout = 4;
}

/// <summary>Result texts of the ad reports.</summary>
public static class EduStatKey
{
    public const string SuccResult = "成功";
    public const string FailResult = "失败";
}
