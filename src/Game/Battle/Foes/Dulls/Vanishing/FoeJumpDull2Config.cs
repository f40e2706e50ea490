/*
 * Adds the chance of a jump, a bullet, an interval and a count to the inherited jump settings.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeJumpDull2"/>.</summary>
public sealed partial class FoeJumpDull2Config : FoeJumpDull3Config
{
    [Read] public float probability { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    [Read] public float interval { get; private set; }

    [Read] public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        // Has no Read attribute, so it is filled here from the key "bullet".
        bulletConfig = parameters.bulletValue("bullet");
    }
}
