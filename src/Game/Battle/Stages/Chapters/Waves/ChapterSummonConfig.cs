namespace Game.Battle;

/// <summary>Rewards for a foe that was summoned by others.</summary>
public sealed class ChapterSummonConfig : NSObject
{
    public float exp { get; private set; }

    public float gold { get; private set; }

    public float honor { get; private set; }

    public float battleGold { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        exp = parameters.floatValue("exp");
        gold = parameters.floatValue("gold");
        honor = parameters.floatValue("honor");
        battleGold = parameters.floatValue("battleGold");
    }
}
