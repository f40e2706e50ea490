namespace Game.Battle;

/// <summary>
/// The figure that a skill's row may name. It appears at the hero's back when the skill fires, and follows him: many skills only change
/// numbers and could not be seen without it.
/// </summary>
public partial class EquipmentSkill
{
    /// <summary>How fast the emblem follows the hero. Multiplied by a frame's seconds: the share of its distance that it covers.</summary>
    private const float FollowRate = 12;

    /// <summary>Paler than a fighter, so that it isn't taken for one.</summary>
    private const float Opacity = 0.85f;

    private SkeletonAnimation? emblem;

    protected void ShowEmblem()
    {
        if (emblem != null)
            PlayOnce(emblem, "skill1", hero.groundCenter, Facing);
    }

    private void PrepareEmblem()
    {
        emblem = hero.isNormal && SkillConfig.sa is { } figure ? KeepHiddenFigure(figure, SortingLayer.Ground) : null;
        if (emblem == null)
            return;

        emblem.zOrder = GroundZorder.SkillEmblem;
        emblem.setAlpha(Opacity);
        emblem.state.FadesAsOne = true;
    }

    /// <summary>Hides the emblem if the next skill that fires has one, so that no two are mixed up.</summary>
    private void GiveWay(EquipmentSkill next)
    {
        if (next.emblem != null)
            emblem?.visible = false;
    }

    private void MoveEmblem(float seconds)
    {
        if (emblem is { visible: true })
            emblem.xy = Vector2.Lerp(emblem.xy, hero.groundCenter, Math.Min(seconds * FollowRate, 1));
    }
}
