using System.Globalization;

namespace Game.Battle;

/// <summary>What his figure plays, and where things stand on it.</summary>
public partial class Hero
{
    private const string GroundStrike = "skillground";

    /// <summary>The number of his strike; they take turns.</summary>
    public int atkAniIndex { get; private set; }

    /// <summary>The only strike that he knows; -1 for all.</summary>
    public int fixAtkAniIndex { get; set; }

    public override string hurtAnimeName => Anime.Hurt;

    public override Vector2 size => skinIns.config.other is { } other ? new Vector2(other.Width, other.Height) : base.size;

    public float playBackAnime() => playAnime("back", false);

    public float playHoldAnime(bool loop = true) => playAnime(Anime.Hold, loop);

    public float playDeathAnime() => playAnime("death", false);

    // Up, through the air, and down again.
    public float playJump1Anime() => playAnime("jump1", false);

    public float playJump2Anime() => playAnime("jump2", false);

    public float playJump3Anime() => playAnime("jump3", false);

    public float playJump4Anime() => playAnime("jump4", true);

    public float playJump5Anime() => playAnime("jump5", false);

    public void reloadHeroNode() => heroNode.reloadSa();

    /// <summary>The next strike. Those at a foe on the ground have a list of their own.</summary>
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

    /// <summary>Some blows lift his figure off the ground while his body stays. What stands over his head goes up with it.</summary>
    public override Vector2 getHeadXY(UIObject target, Vector2 offset = default)
    {
        var top = base.getHeadXY(target);
        return top with { Y = Math.Min(top.Y, heroNode.CrownPos(target)?.Y ?? top.Y) } - offset;
    }

    public override Vector2 getHurtXY(UIObject target, Vector2 offset = default) => heroNode.getHurtPos(target) - offset;

    public override Vector2 getHurtXY(INode target, Vector2 offset = default) => heroNode.getHurtPos(target) + offset;

    public override Vector2 getXYBySkinOffset() => heroNode.xy + heroNode.getSkinOffset();

    internal static string Numbered(string name, int number) => name + number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Puts a figure on the field that keeps its layer wherever it stands. Whoever asked for it plays it.</summary>
    internal SkeletonAnimation? AddEffect(string figure, string layer, Vector2 place, INode? on = null)
    {
        if (SkeletonAnimation_Init.getSkeletonAnimation(figure) is not { } effect)
            return null;

        (on ?? parent!).addChild(effect);
        effect.zLayer = layer;
        effect.zOrder = 0;
        effect.enableSort = false;
        effect.xy = place;
        return effect;
    }

    /// <summary>His looks changed, and with them his figure.</summary>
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
