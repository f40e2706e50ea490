namespace Game.Sdk;

/// <summary>How a play period ended; the quit report uses Kill.</summary>
public enum LogoutMethod
{
    Normal = 1,
    Kill = 3,
    Timeout = 4,
}

/// <summary>Result texts of the ad reports.</summary>
public static class EduStatKey
{
    public const string SuccResult = "成功";
    public const string FailResult = "失败";
}

/// <summary>Direction of an item or money flow.</summary>
public enum EduStatMethod
{
    Reduce = 0,
    Add = 1,
}

/// <summary>Kind of item in an item flow.</summary>
public enum StatItemType
{
    ItemResource = 0,
    ItemEquip = 1,
}

/// <summary>Item id of energy in an item flow.</summary>
public static class StatItemId
{
    public const int Energy = 1;
}

/// <summary>Item name of energy in an item flow.</summary>
public static class StatItemName
{
    public const string Energy = "能量";
}
