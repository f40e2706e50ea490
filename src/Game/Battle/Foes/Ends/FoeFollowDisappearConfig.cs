/*
 * Holds two optional animation names and the switch for digging.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFollowDisappear"/>.</summary>
public sealed partial class FoeFollowDisappearConfig : NSConfigObject
{
    /// <summary>
    /// The key is matched as spelled here, not by the property's name.
    /// </summary>
    [Read("parepareAni")] public string? prepareAni { get; private set; }

    [Read] public string? stayAni { get; private set; }

    [Read] public bool dig { get; private set; }
}
