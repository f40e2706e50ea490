namespace Engine.Sound;

/// <summary>
/// Plays sounds by their id. Effects run in real time, whatever the speed of the battle, and repeats in quick succession are dropped: a
/// fight at double speed starts dozens of sounds a second.
/// </summary>
public static class AudioPlayer
{
    /// <summary>Seconds from which on a clip of the scene is long.</summary>
    private const double Long = 0.45;

    /// <summary>Seconds after which a sound of the scene has its full volume again: in a flurry of blows the first is the loudest.</summary>
    private const double Rest = 0.4;

    /// <summary>Least share of the volume of one that comes earlier.</summary>
    private const double Softest = 0.5;

    /// <summary>Seconds for which an effect stays in memory after it was last played. Reading it again takes less than a millisecond.</summary>
    private const double Keeping = 120;

    private static readonly Random Chance = new(); // a source of its own: sounds must not change what the battle draws
    private static readonly Dictionary<string, (AudioClip? Clip, double Used)> Clips = [];
    private static readonly Dictionary<string, (double At, double Repeat)> LastStarts = [];
    private static readonly Dictionary<AudioItem, int> LastDrawn = [];
    private static readonly bool[] Enabled = [true, true];
    private static AudioCatalogue catalogue = new([]);
    private static Func<string, AudioClip?> load = _ => null;
    private static (string Id, AudioClip Clip, float Volume, double At)? nextMusic;
    private static string? awaitedMusic;
    private static double lastLook;

    /// <summary>Whether a track is playing, waiting for its start or paused.</summary>
    public static bool MusicPlaying => Music != null;

    /// <summary>The id of that track.</summary>
    public static string? Music => awaitedMusic ?? nextMusic?.Id ?? Mixer.Music;

    internal static AudioMixer Mixer { get; private set; } = new();

    /// <summary>Set while a run without a sound device keeps what would be heard.</summary>
    internal static SoundRecord? Record { get; set; }

    /// <param name="sounds">All sounds.</param>
    /// <param name="loader">Loads the clip of that file name. Effects are kept for a while, so it is not called each time.</param>
    public static void Use(AudioCatalogue sounds, Func<string, AudioClip?> loader)
    {
        catalogue = sounds;
        load = loader;
        Clips.Clear();
        LastDrawn.Clear();
    }

    /// <returns>The clip that is played, or null.</returns>
    public static AudioClip? Play(string? id, float volume = 1)
    {
        if (string.IsNullOrEmpty(id) || !Enabled[(int)AudioCategory.SFX] || Find(id) is not { Clips.Length: > 0 } item)
            return null;

        var now = Time.SinceStart;
        var (last, repeat) = LastStarts.GetValueOrDefault(id, (double.NegativeInfinity, 0));
        if (now - last < repeat && now >= last)
            return null;

        if (Load(item, Draw(item)) is not { } clip)
            return null;

        LastStarts[id] = (now, ShortestRepeat(item.Category, clip.Length));
        if (item.Category == AudioCategory.Scene)
            volume *= (float)Math.Clamp((now - last) / Rest, Softest, 1);
        Record?.AddStart(clip, volume * item.Volume);
        Mixer.Play(id, clip, volume * item.Volume, item.Category, item.Leads);
        return clip;
    }

    /// <summary>Ends all running effects of that id.</summary>
    public static void Stop(string? id)
    {
        if (!string.IsNullOrEmpty(id))
            Mixer.Stop(AudioCategory.SFX, id);
    }

    /// <summary>Replaces the current track and starts from the beginning, even if it is the same one.</summary>
    /// <returns>The clip that is played, or null.</returns>
    public static AudioClip? PlayMusic(string? id, float volume = 1, float delay = 0)
    {
        if (string.IsNullOrEmpty(id) || !Enabled[(int)AudioCategory.Music] || Find(id) is not { Clips.Length: > 0 } item
            || Load(item, Draw(item)) is not { } clip)
            return null;

        (nextMusic, awaitedMusic) = (null, null);
        if (delay <= 0)
        {
            Mixer.PlayMusic(id, clip, volume * item.Volume);
            return clip;
        }

        StopMusic();
        nextMusic = (id, clip, volume * item.Volume, Time.SinceStart + delay);
        return clip;
    }

    /// <summary>
    /// Loads a track in the background and plays it when it is ready, from where it was last left. The current one goes on until then,
    /// or for good if it is the same.
    /// </summary>
    /// <param name="read">Loads the clip of that file name in the background, and calls back on the main thread.</param>
    public static void ChangeMusic(string id, Action<string, Action<AudioClip?>> read)
    {
        if (!Enabled[(int)AudioCategory.Music] || Find(id) is not { Clips.Length: > 0 } item)
            return;

        if (Music == id)
            return;

        awaitedMusic = id;
        read(item.Clips[Draw(item)], clip =>
        {
            if (awaitedMusic != id)
                return;

            awaitedMusic = null;
            if (clip == null || !Enabled[(int)AudioCategory.Music])
                return;

            nextMusic = null;
            Mixer.PlayMusic(id, clip, item.Volume, goesOn: true);
        });
    }

    public static void StopMusic() => StopAll(AudioCategory.Music);

    public static void PauseMusic() => Pause(AudioCategory.Music);

    public static void ResumeMusic() => Resume(AudioCategory.Music);

    /// <summary>0 to 1, multiplied with each sound's own volume.</summary>
    public static void SetVolume(AudioCategory category, float volume) =>
        Mixer.SetVolume(category, float.IsFinite(volume) ? Math.Clamp(volume, 0, 1) : 1);

    /// <summary>Switching a category off ends its sounds at once and prevents new ones.</summary>
    public static void SetEnabled(AudioCategory category, bool on)
    {
        Enabled[(int)category] = on;
        if (!on)
            StopAll(category);
    }

    public static void StopAll(AudioCategory category)
    {
        if (category == AudioCategory.Music)
            (nextMusic, awaitedMusic) = (null, null);
        Mixer.Stop(category);
    }

    public static void Pause(AudioCategory category) => Mixer.Pause(category, true);

    public static void Resume(AudioCategory category) => Mixer.Pause(category, false);

    /// <summary>Length in seconds; 0 for an unknown sound.</summary>
    public static float LengthOf(string? id, int clip = 0) => ClipOf(id, clip)?.Length ?? 0;

    /// <summary>The clip of a sound, or null if it is unknown. An effect stays loaded for its first playing.</summary>
    public static AudioClip? ClipOf(string? id, int clip = 0) =>
        id != null && catalogue.Items.TryGetValue(id, out var item) && clip >= 0 && clip < item.Clips.Length ? Load(item, clip) : null;

    /// <summary>The effects that have begun after this moment, in seconds since the start.</summary>
    internal static IEnumerable<string> StartedSince(double moment) => LastStarts.Where(start => start.Value.At > moment).Select(start => start.Key);

    /// <summary>Least seconds between two starts of one effect. Closer together they sound like one, only louder.</summary>
    /// <param name="length">Seconds of the clip that started first.</param>
    internal static double ShortestRepeat(AudioCategory category, double length) =>
        category != AudioCategory.Scene ? 0.05 : length > Long ? 0.25 : 0.1;

    internal static void Update()
    {
        if (nextMusic is var (id, clip, volume, at) && Time.SinceStart >= at)
        {
            nextMusic = null;
            Mixer.PlayMusic(id, clip, volume);
        }

        ForgetOld();
        if (AudioDevice.IsOpen)
            return;

        var frames = (int)(Time.UnscaledDelta * AudioClip.Rate);
        if (Record == null)
        {
            Mixer.Skip(frames);
            return;
        }

        var heard = new float[frames * 2];
        Mixer.Mix(heard);
        Record.Add(heard);
    }

    internal static void Reset()
    {
        Mixer = new AudioMixer();
        Use(new AudioCatalogue([]), _ => null);
        LastStarts.Clear();
        Array.Fill(Enabled, true);
        (nextMusic, awaitedMusic, Record) = (null, null, null);
    }

    private static AudioItem? Find(string id)
    {
        if (catalogue.Items.TryGetValue(id, out var item))
            return item;

        Log.WarnOnce($"sound {id}", $"there is no sound '{id}'");
        return null;
    }

    /// <summary>The number of one of its clips at random, but never the last one again: that would sound like a machine.</summary>
    private static int Draw(AudioItem item)
    {
        var number = LastDrawn.TryGetValue(item, out var last) && item.Clips.Length > 1
            ? (last + Chance.Next(1, item.Clips.Length)) % item.Clips.Length
            : Chance.Next(item.Clips.Length);
        return LastDrawn[item] = number;
    }

    /// <summary>Keeps effects in memory, but not music: it is long and seldom changes.</summary>
    private static AudioClip? Load(AudioItem item, int number)
    {
        var name = item.Clips[number];
        if (item.Category == AudioCategory.Music)
            return load(name);

        var clip = Clips.TryGetValue(name, out var known) ? known.Clip : load(name);
        Clips[name] = (clip, Time.SinceStart);
        return clip;
    }

    private static void ForgetOld()
    {
        if (Math.Abs(Time.SinceStart - lastLook) < Keeping)
            return;

        lastLook = Time.SinceStart;
        foreach (var (name, (_, used)) in Clips)
        {
            if (lastLook - used > Keeping)
                Clips.Remove(name);
        }
    }
}
