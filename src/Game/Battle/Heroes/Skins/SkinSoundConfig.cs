namespace Game.Battle;

public sealed partial class SkinSoundConfig : NSConfigObject
{
    [Read] public string? sound { get; private set; }

    /// <summary>Whether the sound stops when the strike ends early.</summary>
    [Read] public bool stopWhenExit { get; private set; }
}
