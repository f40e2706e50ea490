namespace Game.Battle;

/// <summary>The ground that bursts under the escort chief's sabres.</summary>
internal static class SandShock
{
    /// <summary>How far ahead of the foe the middle of the burst lies, as a share of its width.</summary>
    public const float Lead = 0.3f;

    private const float DrawnWidth = 7;

    public static void Put(Foe foe, Vector2 place, float width)
    {
        GameSoundManager.playSFX("SkillSlam", 1);
        FoeEffects.PlayOnce(
            "foe_sand_shock", "skill2", foe, foe.battleScene.downEffectNode, place, SortingLayer.GroundEffect, width / DrawnWidth);
    }
}
