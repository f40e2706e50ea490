namespace Game.Battle;

/// <summary>Rewards for a foe that was summoned by others.</summary>
public sealed partial class ChapterSummonConfig : NSObject
{
    [Read] public float exp { get; private set; }

    [Read] public float gold { get; private set; }

    [Read] public float honor { get; private set; }

    [Read] public float battleGold { get; private set; }
}
