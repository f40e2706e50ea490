namespace Engine.Sound;

/// <summary>
/// Mixes all voices. The game starts and stops them on the main thread while the device fetches samples on its own, so every method
/// takes the lock.
/// </summary>
internal sealed class AudioMixer
{
    /// <summary>Largest number of voices at the same time: more would only be noise.</summary>
    private const int MostVoices = 32;

    /// <summary>Voices for new sounds while those that make way for them fade out.</summary>
    private const int SpareVoices = 8;

    private const int MostOfOneSound = 4;

    /// <summary>From this number of voices on, the scene gets denser, but no longer louder: the music stays audible.</summary>
    private const float Crowd = 8;

    /// <summary>Seconds in which one track fades into the next.</summary>
    private const double MusicChange = 0.8;

    /// <summary>Above the first fraction of full loudness the sum is compressed, so that it stays below the second, which is -1 dB.</summary>
    private const float Knee = 0.7f, Ceiling = 0.89f;

    /// <summary>Volume of all others while a leading sound is heard.</summary>
    private const float Background = 0.5f;

    /// <summary>Seconds in which they step back, and forward again.</summary>
    private const float Change = 0.15f;

    private readonly Lock gate = new();
    private readonly Voice[] voices = Enumerable.Range(0, MostVoices + SpareVoices).Select(_ => new Voice()).ToArray();
    private readonly Voice[] music = [new(), new(), new()]; // the old tracks fade out while the new one begins
    private readonly Dictionary<string, int> musicPlaces = [];
    private readonly float[] volumes = [1, 1, 1];
    private float[] sum = [];
    private float others = 1;
    private long starts;

    public int VoiceCount
    {
        get
        {
            lock (gate)
                return voices.Count(voice => !voice.IsFree);
        }
    }

    /// <summary>The id of the track that is playing and not fading out.</summary>
    public string? Music
    {
        get
        {
            lock (gate)
                return Array.Find(music, track => track is { IsFree: false, IsEnding: false })?.Id;
        }
    }

    public void Play(string id, AudioClip clip, float volume, AudioCategory category = AudioCategory.SFX, bool leads = false)
    {
        lock (gate)
        {
            MakeRoom(id);
            ChooseVoice(voices).Start(id, clip, category, volume, ++starts, loops: false, leads);
        }
    }

    /// <param name="goesOn">Whether it begins where this clip was last left, instead of at its start.</param>
    public void PlayMusic(string id, AudioClip clip, float volume, bool goesOn = false)
    {
        lock (gate)
        {
            EndMusic(MusicChange);
            var next = ChooseVoice(music);
            next.Start(id, clip, AudioCategory.Music, volume, ++starts, loops: true);
            if (goesOn && musicPlaces.TryGetValue(clip.Name, out var place))
                next.GoOnFrom(place, MusicChange);
        }
    }

    public void Stop(AudioCategory category, string? id = null)
    {
        if (category != AudioCategory.Music)
            ForEach(category, id, static voice => voice.End());
        else
            lock (gate)
                EndMusic(0);
    }

    public void Pause(AudioCategory category, bool paused) =>
        ForEach(category, null, paused ? static voice => voice.IsPaused = true : static voice => voice.IsPaused = false);

    public void SetVolume(AudioCategory category, float volume)
    {
        lock (gate)
            volumes[(int)category] = volume;
    }

    /// <summary>Fills a buffer with the next samples: left and right in turn, -1 to 1.</summary>
    public void Mix(Span<float> output)
    {
        lock (gate)
        {
            if (sum.Length < output.Length)
                sum = new float[output.Length];
            var heard = sum.AsSpan(0, output.Length);
            heard.Clear();
            var goal = Array.Exists(voices, static voice => voice is { IsFree: false, IsEnding: false, Leads: true }) ? Background : 1;
            others += (goal - others) * Math.Min(1, output.Length / 2 / (Change * AudioClip.Rate));
            var effects = volumes[(int)AudioCategory.SFX];
            var scene = effects * volumes[(int)AudioCategory.Scene] * MathF.Sqrt(Math.Min(1, Crowd / voices.Count(IsInScene)));
            foreach (var voice in voices)
                voice.Mix(heard, (IsInScene(voice) ? scene : effects) * (voice.Leads ? 1 : others));
            foreach (var track in music)
                track.Mix(heard, volumes[(int)AudioCategory.Music] * others);
            for (var i = 0; i < heard.Length; i++)
                output[i] = Bend(heard[i] / short.MaxValue);
        }
    }

    /// <summary>Advances all voices without mixing, for runs without a sound device.</summary>
    public void Skip(int frames)
    {
        lock (gate)
        {
            foreach (var voice in voices)
                voice.Skip(frames);
            foreach (var track in music)
                track.Skip(frames);
        }
    }

    private static bool IsInScene(Voice voice) => voice is { IsFree: false, Category: AudioCategory.Scene };

    private void EndMusic(double seconds)
    {
        foreach (var track in music)
        {
            if (track is { IsFree: false, IsEnding: false })
                musicPlaces[track.ClipName] = track.Place;
            track.End(seconds);
        }
    }

    private static Voice ChooseVoice(Voice[] among) => among.MinBy(static voice => voice.IsFree ? 0 : voice.Started)!;

    /// <summary>In a crowd, lets the oldest sound of the same id end, else the oldest of all.</summary>
    private void MakeRoom(string id)
    {
        Voice? oldestSame = null, oldest = null;
        var (same, all) = (0, 0);
        foreach (var voice in voices)
        {
            if (voice.IsFree || voice.IsEnding)
                continue;

            all++;
            if (oldest == null || voice.Started < oldest.Started)
                oldest = voice;
            if (voice.Id != id)
                continue;

            same++;
            if (oldestSame == null || voice.Started < oldestSame.Started)
                oldestSame = voice;
        }

        if (same >= MostOfOneSound || all >= MostVoices)
            (oldestSame ?? oldest)!.End();
    }

    private void ForEach(AudioCategory category, string? id, Action<Voice> deed)
    {
        lock (gate)
        {
            foreach (var voice in category == AudioCategory.Music ? music : voices)
            {
                if (!voice.IsFree && (id == null || voice.Id == id))
                    deed(voice);
            }
        }
    }

    private static float Bend(float value)
    {
        var size = MathF.Abs(value);
        return size <= Knee ? value : MathF.CopySign(Knee + (Ceiling - Knee) * MathF.Tanh((size - Knee) / (Ceiling - Knee)), value);
    }
}
