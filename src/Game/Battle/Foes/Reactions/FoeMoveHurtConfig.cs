namespace Game.Battle;

/// <summary>What the foe does after so many hits.</summary>
public sealed class FoeMoveHurtConfig : NSConfigObject
{
    public int count { get; private set; }

    public string action { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        count = parameters.intValue("count");
        action = parameters.stringValue("action", FoeHurtAction.jump);
    }
}
