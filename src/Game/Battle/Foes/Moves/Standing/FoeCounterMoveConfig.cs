namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounterMove"/>. Lists have an entry for each counterattack, and repeat.</summary>
public sealed class FoeCounterMoveConfig : FoeMoveConfig
{
    public List<int> attackCount { get; private set; } = [];

    public List<string> counterState { get; private set; } = [];

    public List<string> icon { get; private set; } = [];

    public bool displayUI { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        attackCount = parameters.intListValue("attackCount");
        counterState = parameters.stringListValue("counterState");
        icon = parameters.stringListValue("icon");
        displayUI = parameters.boolValue("displayUI");
    }
}
