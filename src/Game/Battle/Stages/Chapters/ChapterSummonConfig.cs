/*
 * Reads four reward amounts from the parameters, each by the key of its own name. Until
 * initializeByParameters runs, as in the instance that a ChapterConfig starts with, all four are
 * 0.
 */
namespace Game.Battle;

/// <summary>What a foe leaves behind that did not come by itself.</summary>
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
