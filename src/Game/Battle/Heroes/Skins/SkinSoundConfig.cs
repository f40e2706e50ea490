namespace Game.Battle;

public sealed class SkinSoundConfig : NSConfigObject
{
    public string? sound { get; private set; }

    /// <summary>Whether the sound stops when the strike ends early.</summary>
    public bool stopWhenExit { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        sound = parameters.stringValue("sound", null);
        stopWhenExit = parameters.boolValue("stopWhenExit");
    }
}
