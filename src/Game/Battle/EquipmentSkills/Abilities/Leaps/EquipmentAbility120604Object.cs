/*
 * Marks a fixed patch of ground at the spot where the hero stood when it started. The owning
 * ability drives it: start once, update each frame, then stop once deleteLater is true, which
 * takes away its two figures. One age counter decides the status, the fading and the end.
 */
namespace Game.Battle;

/// <summary>A zone on the ground. It stays where the hero stood, and fades when its time is over.</summary>
public sealed class EquipmentAbility120604Object : UnitObject
{
    public const float width = 8;
    public const float height = 4;
    private const float DrawnWidth = 6.7f;
    private const float FadeTime = 1;

    private SkeletonAnimation[] figures = [];
    private Vector2 centre;
    private float age;

    /// <summary>Seconds until it begins to fade.</summary>
    public float delay { get; init; }

    public EquipmentAbility120604AnimeStatus animeStatus => age < delay ? EquipmentAbility120604AnimeStatus.Stay : EquipmentAbility120604AnimeStatus.Disappear;

    /// <summary>
    /// With a delay of 5, fading starts at 5 seconds and this turns true at 6.
    /// </summary>
    public bool deleteLater => age >= delay + FadeTime;

    public override void start()
    {
        centre = unit.footCenter;
        figures = [Show("skill1up", SortingLayer.UnitEffect), Show("skill1down", SortingLayer.GroundEffect)];
    }

    public override void update(float dt)
    {
        age += dt;
        if (animeStatus != EquipmentAbility120604AnimeStatus.Disappear)
            return;

        // A quarter of a second into the fade alpha is 0.75; Max keeps a long frame from pushing
        // it below zero.
        foreach (var figure in figures)
            figure.alpha = Math.Max(0, 1 - (age - delay) / FadeTime);
    }

    public override void stop()
    {
        foreach (var figure in figures)
            figure.removeFromParent();
        figures = [];
    }

    /// <summary>
    /// Ignores age, so a fading zone still counts. The lower edges belong to it and the upper ones
    /// do not: x - centre.X = -4 is inside, 4 is outside.
    /// </summary>
    public bool inArea(Vector2 xy) => xy - centre is { X: >= -width / 2 and < width / 2, Y: >= -height / 2 and < height / 2 };

    private SkeletonAnimation Show(string animation, string layer)
    {
        var figure = ((Hero)unit).AddEffect("eft_skill_111", layer, centre)!;
        figure.scaleX = figure.scaleY = width / DrawnWidth;
        figure.setAnimation(animation, true);
        return figure;
    }
}

public enum EquipmentAbility120604AnimeStatus
{
    Stay = 0,
    Disappear = 1,
}
