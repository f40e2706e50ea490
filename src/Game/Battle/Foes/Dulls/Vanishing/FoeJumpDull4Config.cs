/*
 * Adds a list of bullets, whose entries may be null, and a bullet group to the jump settings.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeJumpDull4"/>.</summary>
public sealed partial class FoeJumpDull4Config : FoeJumpDull3Config
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public Foe66Attack4BulletGroupConfig bulletGroup { get; private set; } = new();
}
