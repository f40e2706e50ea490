using System.Globalization;

namespace Game.Battle;

/// <summary>The hero's animations, and the places of points on his figure.</summary>
public partial class Hero
{
    private const string GroundStrike = "skillground";

    /// <summary>The number of the current strike's animation; the strikes take turns.</summary>
    public int atkAniIndex { get; private set; }

    /// <summary>The only strike to use; -1 for all in turn.</summary>
    public int fixAtkAniIndex { get; set; }

    public override string hurtAnimeName => Anime.Hurt;

    public override Vector2 size => skinIns.config.other is { } other ? new Vector2(other.Width, other.Height) : base.size;

    public float playBackAnime() => playAnime("back", false);

    public float playHoldAnime(bool loop = true) => playAnime(Anime.Hold, loop);

    public float playDeathAnime() => playAnime("death", false);

    /// <summary>Plays the next strike. Strikes at a foe on the ground have a list of their own.</summary>
    public float playAtkAnime() => daodiAtkAni
        ? playAnime(Numbered(GroundStrike, NextGroundStrike()), false)
        : playAnime(Numbered("atk", fixAtkAniIndex != IC.NotFound ? fixAtkAniIndex : atkAniIndex), false);

    public void reloadAtkAniName() => atkAniIndex = atkAniIndex >= aniMax ? 1 : atkAniIndex + 1;

    public UnitAnimeObject? getAnimeObject(string key, int stage)
    {
        if (skinIns.config.anime?.Anime.GetValueOrDefault(key) is not { } stages)
            return null;

        var first = stages.Stage.GetValueOrDefault(1);
        return stages.Stage.GetValueOrDefault(stage) ?? (first is { Self: false } ? first : null);
    }

    public override string getAnimeString(string key)
    {
        if (getAnimeObject(key, 1) is not { } named)
            return base.getAnimeString(key);

        return named.Face ? getAnimeByFace(named.Name) : named.Name;
    }

    /// <summary>
    /// Some strikes lift the figure while the hero's body stays on the ground. Whatever is over his head moves with the figure.
    /// </summary>
    public override Vector2 getHeadXY(UIObject target, Vector2 offset = default)
    {
        var top = base.getHeadXY(target);
        return top with { Y = Math.Min(top.Y, heroNode.CrownPos(target)?.Y ?? top.Y) } - offset;
    }

    public override Vector2 getHurtXY(UIObject target, Vector2 offset = default) => heroNode.getHurtPos(target) - offset;

    public override Vector2 getHurtXY(INode target, Vector2 offset = default) => heroNode.getHurtPos(target) + offset;

    public override Vector2 getXYBySkinOffset() => heroNode.xy + heroNode.getSkinOffset();

    internal static string Numbered(string name, int number) => name + number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Adds a figure to the field that stays on its layer wherever it stands. The caller plays its animation.</summary>
    internal SkeletonAnimation? AddEffect(string figure, string layer, Vector2 place, INode? on = null) =>
        (on ?? parent!).PutFigure(figure, place, layer);

    /// <summary>Called when a change of skin has changed the figure.</summary>
    private void HeroNode_ChangeSaEvent()
    {
        if (sa == heroNode.sa)
            return;

        stopSkeletonBody();
        stopSound();
        sa = heroNode.sa;
        startSkeletonBody();
        startSound();
        updateTimeScale(timeScale * timeScaleRate);
    }
}
