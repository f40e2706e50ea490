/*
 * Gives properties of HDAppearanceConfig a second name that begins with a small letter. Each one
 * reads its capitalised namesake at every access and keeps no copy, so the two names cannot
 * disagree.
 */
namespace Game.Events;

partial class HDAppearanceConfig
{
    public int storeNodeType => StoreNodeType;

    public string storeNodeName => StoreNodeName;

    public string majorRewardTitle => MajorRewardTitle;

    public string rouletteTitle => RouletteTitle;

    public string springFestivalTitle => SpringFestivalTitle;

    public string paidTitle => PaidTitle;

    public string trialTitle => TrialTitle;

    public string storeTitle => StoreTitle;

    public string chestTitle => ChestTitle;

    public string circleTitle => CircleTitle;

    public string bingoTitle => BingoTitle;

    public string abilityTitle => AbilityTitle;

    public string bwhdTitle => BwhdTitle;

    public string diceTitle => DiceTitle;
}
