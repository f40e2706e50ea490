/*
 * Carries plain values behind private setters, so other classes can't replace them; attack starts
 * as an empty list, not null.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeClearBuffSkill"/>.</summary>
public sealed partial class FoeClearBuffConfig : NSConfigObject
{
    [Read] public float interval { get; private set; }

    [Read] public int triggerCount { get; private set; }

    [Read] public float time { get; private set; }

    [Read] public List<string> attack { get; private set; } = [];
}
