/*
 * Tells FoeSplitSkill which event starts a split, and how many hits or attacks it takes.
 */
namespace Game.Battle;

/// <summary>When the foe splits.</summary>
public sealed partial class FoeSplitTriggerConfig : NSConfigObject
{
    [Read] public string type { get; private set; } = FoeSplitTriggerType.time;

    [Read] public List<float> yOffset { get; private set; } = [];

    /// <summary>
    /// FoeSplitObject.triggerCount picks the entry by the number of splits so far.
    /// </summary>
    [Read] public List<int> count { get; private set; } = [];

    [Read] public FoeSplitHurtConfig hurt { get; private set; } = new();
}
