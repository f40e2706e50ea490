using Game.Core;

namespace Game.Battle.Stages;

/// <summary>How good a weapon the player should have.</summary>
// TODO: stages
public sealed class ChapterWeaponRequireConfig : NSConfigObject
{
    /// <summary>The first wave it counts for.</summary>
    public int startWave { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => startWave = parameters.intValue("startWave");
}
