namespace Game.Battle;

/// <summary>What its figure plays. An animation is asked for by its plain name; where the unit looks decides which one it is.</summary>
public partial class HealthUnit
{
    /// <summary>As it was asked for.</summary>
    public string animeName { get; private set; } = "";

    /// <summary>As it is called on the side that shows.</summary>
    public string faceAnimeName { get; private set; } = "";

    public bool loop { get; private set; }

    /// <summary>Each animation begins from the figure's rest.</summary>
    public virtual bool setupPose => false;

    public override float playAnime(string anime, bool loop)
    {
        var resolved = getAnimeString(anime);
        if (string.IsNullOrEmpty(resolved))
            return 0;

        animeName = anime;
        return setAnime(resolved, loop, setupPose);
    }

    /// <returns>Seconds that it takes; 0 when the figure has no such animation.</returns>
    public virtual float setAnime(string animeName, bool loop, bool setupPose)
    {
        faceAnimeName = animeName;
        this.loop = loop;
        if (setupPose)
            sa?.state.ResetPose();
        return SkeletonAnimation.SetAnimation(sa, animeName, loop);
    }

    /// <returns>What the figure calls that animation now. Empty when it is not to be played.</returns>
    public virtual string getAnimeString(string key) => getAnimeByFace(key);

    public virtual void startAnime() { }

    public virtual void stopAnime() { }

    /// <summary>Goes on with the same animation on the side that shows now.</summary>
    private void ReplayAnime()
    {
        if (animeName.Length == 0)
            return;

        var resolved = getAnimeString(animeName);
        if (resolved != faceAnimeName)
            setAnime(resolved, loop, setupPose);
    }
}
