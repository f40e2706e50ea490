namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFollowDisappear"/>.</summary>
public sealed class FoeFollowDisappearConfig : NSConfigObject
{
    public string? prepareAni { get; private set; }

    public string? stayAni { get; private set; }

    public bool dig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareAni = parameters.stringValue("parepareAni", null);
        stayAni = parameters.stringValue("stayAni", null);
        dig = parameters.boolValue("dig");
    }
}
