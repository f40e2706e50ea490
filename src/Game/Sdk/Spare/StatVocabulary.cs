namespace Game.Sdk;

/// <summary>Reason text of an upgrade.</summary>
public static class EduReason
{
    public const string Upgrade = "升级";
}

/// <summary>Source texts of gains; Normal is the default source of a reward claim.</summary>
public static class EduRewardSource
{
    public const string Normal = "奖励获得";
    public const string Chapter = "章节获得";
    public const string Endless = "无尽模式获得";
    public const string Elite = "精英模式获得";
    public const string Adventure = "奇遇获得";
    public const string ShopProduct = "商店获得";
}

/// <summary>Source texts of costs.</summary>
public static class EduCostSource
{
    public const string Normal = "花费";
    public const string Chapter = "章节战斗";
    public const string Chest1 = "银宝箱消耗";
    public const string Chest2 = "黄金宝消耗";
}

/// <summary>Kinds of content upgrade.</summary>
public static class EduContentType
{
    public const string Talent = "天赋升级";
    public const string Npc = "好感升级";
}

/// <summary>Kinds of task.</summary>
public static class EduTaskType
{
    public const string Normal = "日常任务";
    public const string Special = "特殊任务";
}

/// <summary>Task outcome codes.</summary>
public static class EduTaskResult
{
    public const int Start = 0;
    public const int Complete = 1;
    public const int PartComplete = 2;
}

/// <summary>Kind of battle.</summary>
public static class EduBattleType
{
    public const string Normal = "普通";
}

/// <summary>Battle outcome codes.</summary>
public static class EduBattleResult
{
    public const int Start = 0;
    public const int Pause = 1;
    public const int Continue = 2;
    public const int Success = 3;
    public const int Failed = 4;
    public const int Revive = 5;
}

public static class EduBattlePassed
{
    public const int NO = 0;
    public const int YES = 1;
}

/// <summary>Identifiers of the user panel and the three top resource slots.</summary>
public static class EduUI
{
    public const int User = 1;
    public const int TopResource1 = 2;
    public const int TopResource2 = 3;
    public const int TopResource3 = 4;
}

/// <summary>The main and the event scene keys.</summary>
public static class EduScene
{
    public const string Main = "main";
    public const string Event = "event";
}
