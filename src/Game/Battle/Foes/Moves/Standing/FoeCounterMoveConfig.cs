namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounterMove"/>. Lists have an entry for each counterattack, and repeat.</summary>
public sealed partial class FoeCounterMoveConfig : FoeMoveConfig
{
    [Read] public List<int> attackCount { get; private set; } = [];

    [Read] public List<string> counterState { get; private set; } = [];

    [Read] public List<string> icon { get; private set; } = [];

    [Read] public bool displayUI { get; private set; }
}
