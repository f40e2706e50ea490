using EducationUI;

namespace Game.UI;

/// <summary>
/// The queue of announcements over the battle. They are shown one after the other while no window is open, and the battle waits between two
/// stages for those that need it.
/// </summary>
public sealed class GuideAnimeManager : SingletonData<GuideAnimeManager>
{
    private readonly Dictionary<string, List<GuideAnime>> cachedAnime = [];

    public Queue<GuideAnime> animeQue { get; } = [];

    public GuideAnime? curAnime { get; private set; }

    public bool inAnime => curAnime != null || animeQue.Count > 0;

    /// <summary>Whether the battle waits for them. While a window holds them back it doesn't, if the player lets it go on behind windows.</summary>
    public bool HoldBattle => curAnime is { HoldsBattle: true }
        || (EducationNode.Instance is { windowCount: < 1 } && animeQue.Any(static anime => anime.HoldsBattle));

    public void addAnime(GuideAnime anime)
    {
        animeQue.Enqueue(anime);
        startNextAnime();
    }

    public void addSkillInsUnlockAnime(EquipmentSkillIns skillIns) => addAnime(new SkillInsUnlockAnime(skillIns));

    public void addPassiveSkillUnlockAnime(WeaponData weaponData, EquipmentSkillConfig skillConfig) =>
        addAnime(new PassiveSkillUnlockAnime(weaponData, skillConfig));

    public void addAutoAttackUnlockAnime() => addAnime(new AutoAttackUnlockAnime());

    public void addBPGetAnime(BPTaskData taskData) => addAnime(new BPTaskCompleteAnime(taskData));

    public void addJoahGetAnime(JoahTaskData taskData) => addAnime(new JoahTaskCompleteAnime(taskData));

    /// <summary>For a task or a milestone of any live event. What several events ask for alike, such as the day's visit, has one banner.</summary>
    public void addHDGetAnime(IPointEvent data, string desc)
    {
        if (!animeQue.Append(curAnime).OfType<HDTaskCompleteAnime>().Any(banner => banner.Join(data, desc)))
            addAnime(new HDTaskCompleteAnime(data, desc));
    }

    /// <summary>These tasks need no announcement.</summary>
    public void addNTGetAnime(NTTaskData taskData) { }

    /// <summary>Holds an announcement back until <see cref="addCachedAnime"/>.</summary>
    public void cacheAnime(string key, GuideAnime anime)
    {
        if (!cachedAnime.TryGetValue(key, out var held))
            cachedAnime[key] = held = [];
        held.Add(anime);
    }

    public void addCachedAnime(string key)
    {
        if (!cachedAnime.Remove(key, out var held))
            return;

        foreach (var anime in held)
            addAnime(anime);
    }

    public void cacheVipGetAnime(int startLevel, int startPoint, int deltaPoint) =>
        cacheAnime(GuideAnimeCacheKey.Vip, new VipGetAnime(startLevel, startPoint, deltaPoint));

    public void addCachedVipAnime() => addCachedAnime(GuideAnimeCacheKey.Vip);

    /// <summary>Shows the next one, if the battle is visible and nothing else is being shown.</summary>
    public void startNextAnime()
    {
        if (EducationNode.Instance is not { windowCount: < 1, destroying: false, battleObject.canPlayGuideAnime: true }
            || curAnime != null || !animeQue.TryDequeue(out var next))
            return;

        curAnime = next;
        next.animeCompleteEvent += GoOn;
        next.rePushEvent += PushBack;
        try
        {
            next.start();
        }
        catch (Exception exception)
        {
            // Without this, the battle would wait for it for ever.
            Log.Error(exception, $"showing {next.GetType().Name}");
            next.animeComplete();
        }
    }

    /// <summary>Drops all of them with the main screen: the next one may be another player's.</summary>
    public void Clear()
    {
        foreach (var anime in cachedAnime.Values.SelectMany(static held => held).Concat(animeQue).Append(curAnime))
            anime?.Drop();
        cachedAnime.Clear();
        animeQue.Clear();
        if (curAnime != null)
            Forget();
    }

    protected override void OnInit() { }

    private void GoOn()
    {
        Forget();
        startNextAnime();
    }

    private void PushBack()
    {
        animeQue.Enqueue(curAnime!);
        GoOn();
    }

    private void Forget()
    {
        curAnime!.animeCompleteEvent -= GoOn;
        curAnime.rePushEvent -= PushBack;
        curAnime = null;
    }
}
