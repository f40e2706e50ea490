namespace Game.Battle;

/// <summary>
/// The unit's animations. They are requested by their plain name; the unit's direction decides which one is played.
/// </summary>
public partial class HealthUnit
{
    /// <summary>The animation's name as it was requested.</summary>
    public string animeName { get; private set; } = "";

    /// <summary>The animation's name for the side that is shown.</summary>
    public string faceAnimeName { get; private set; } = "";

    public bool loop { get; private set; }

    /// <summary>Whether each animation begins from the figure's setup pose.</summary>
    public virtual bool setupPose => false;

    public override float playAnime(string anime, bool loop)
    {
        var resolved = getAnimeString(anime);
        if (string.IsNullOrEmpty(resolved))
            return 0;

        animeName = anime;
        return setAnime(resolved, loop, setupPose);
    }

    /// <returns>Length of the animation in seconds; 0 if the figure has none with that name.</returns>
    public virtual float setAnime(string animeName, bool loop, bool setupPose)
    {
        faceAnimeName = animeName;
        this.loop = loop;
        if (setupPose)
            sa?.state.ResetPose();
        return SkeletonAnimation.SetAnimation(sa, animeName, loop);
    }

    /// <returns>The animation's name in the figure at the moment; empty if it should not be played.</returns>
    public virtual string getAnimeString(string key) => getAnimeByFace(key);

    public virtual void startAnime() { }

    public virtual void stopAnime() { }

    /// <summary>Continues the animation on the side that is shown now.</summary>
    private void ReplayAnime()
    {
        if (animeName.Length == 0)
            return;

        var resolved = getAnimeString(animeName);
        if (resolved != faceAnimeName)
            setAnime(resolved, loop, setupPose);
    }
}
