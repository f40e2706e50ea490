/*
 * Shares one spelling of the tab names, so that code need not repeat the strings by which events
 * list their tabs.
 */
namespace Game.Events;

/// <summary>The names of an event's parts, as "activeModule" lists them.</summary>
public static class HDModule
{
    /// <summary>
    /// Exchange, Pack and Rank also key the fixed titles in HDAppearanceConfig.
    /// </summary>
    public const string Task = "task", Reward = "reward", MajorReward = "majorReward", Roulette = "roulette",
        SpringFestival = "springFestival", Dice = "dice", BWHD = "bwhd", BWHD2 = "bwhd2", YWHD = "ywhd", YWHD2 = "ywhd2", Paid = "paid",
        KFQD = "kfqd", Trial = "trial", Store = "store", Chest = "chest", Circle = "circle", BCHD = "bchd", Bingo = "bingo",
        Ability = "ability", TZHD = "tzhd", Exchange = "exchange", Pack = "pack", Rank = "rank";
}
