using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Figures;

/// <summary>
/// One playing figure: a hero, a foe, an effect, an animated picture on a screen. Give it its <see cref="Data"/>, then
/// <see cref="Play"/>. What it shows lies in the object's own space, 100 authored pixels to a unit.
/// </summary>
public class Skeleton : Component
{
    private readonly List<AnimationTrack?> tracks = [];
    private readonly Mesh mesh = new();
    private SkeletonData? data;
    private Bone[] bones = [];
    private Slot[] slots = [];
    private int[]? order;
    private float speed = 1;
    private float opacity = 1;
    private bool looksNew;

    /// <summary>
    /// An animation reached one of its events. Each pass of a loop tells it again, and none is lost in a long frame. The figure stands as it does
    /// at that moment.
    /// </summary>
    public event Action<Skeleton, AnimationTrack, AnimationEvent>? EventReached;

    /// <summary>An animation reached its end, on whatever track; each pass of a loop tells it again.</summary>
    public event Action<Skeleton, AnimationTrack>? Completed;

    /// <summary>The bones stand as the animations say. Whoever turns one himself does it here, every time.</summary>
    public event Action<Skeleton>? Posed;

    public SkeletonData? Data
    {
        get => data;
        set
        {
            data = value;
            tracks.Clear();
            bones = new Bone[value?.Bones.Length ?? 0];
            for (var i = 0; i < bones.Length; i++)
                bones[i] = new Bone(this, value!.Bones[i], value.Bones[i].Parent < 0 ? null : bones[value.Bones[i].Parent]);
            slots = Array.ConvertAll(value?.Slots ?? [], slot => new Slot(slot, bones[slot.Bone]));
            if (Renderer != null)
                Renderer.Texture = value?.Texture;
            ResetPose();
        }
    }

    public MeshRenderer? Renderer { get; private set; }

    public Clock Clock { get; set; }

    /// <summary>Factor on the clock; 0 freezes.</summary>
    public float Speed
    {
        get => speed;
        set
        {
            if (float.IsNaN(value))
                Log.Error("time scale nan now!");
            speed = float.IsNaN(value) ? 1 : Math.Max(0, value);
        }
    }

    /// <summary>Its <see cref="Opacity"/> counts for the whole picture instead of each part, until it is whole again.</summary>
    public bool FadesAsOne { get; set; }

    /// <summary>The figure's own alpha, 0 to 1.</summary>
    public float Opacity
    {
        get => opacity;
        set
        {
            looksNew |= opacity != value;
            opacity = value;
        }
    }

    /// <summary>In the usual drawing order, from back to front.</summary>
    public ReadOnlySpan<Slot> Slots => slots;

    public ReadOnlySpan<Bone> Bones => bones;

    /// <summary>Battle first, figures after it: they show in the same frame what it made them do.</summary>
    protected internal override int PassOrder => 200;

    /// <summary>
    /// Plays an animation in place of what that track plays, from the start even if it is the same. The figure takes its first pose at once.
    /// </summary>
    /// <returns>Its duration in seconds, whatever the speed. An unknown or empty name plays nothing and gives 0.</returns>
    public float Play(string? name, bool loop, int track = 0, float startAt = 0)
    {
        if (string.IsNullOrEmpty(name) || data == null || track < 0)
            return 0;

        if (data.Find(name) is not { } animation)
        {
            Log.WarnOnce($"animation {data.Key} {name}", $"the figure '{data.Key}' has no animation '{name}'");
            return 0;
        }

        while (tracks.Count <= track)
            tracks.Add(null);
        tracks[track] = new AnimationTrack(track, name, animation, loop, startAt);
        Pose();
        return animation.Duration;
    }

    /// <summary>What that track plays, or none.</summary>
    public AnimationTrack? Track(int index) => index >= 0 && index < tracks.Count ? tracks[index] : null;

    /// <summary>Stops that track. With no other playing, the figure stays as it stands.</summary>
    public void ClearTrack(int index)
    {
        if (Track(index) == null)
            return;

        tracks[index] = null;
        if (IsPlaying)
            Pose();
    }

    public void ClearTracks() => tracks.Clear();

    /// <summary>Back to the rest pose. Clothes stay on.</summary>
    public void ResetPose()
    {
        foreach (var bone in bones)
            bone.Rest();
        foreach (var slot in slots)
            slot.Rest();
        order = null;
        PlaceBones();
    }

    public float DurationOf(string? name) => data?.DurationOf(name) ?? 0;

    public bool Has(string? name) => data?.Has(name) ?? false;

    public Bone? FindBone(string? name) => Array.Find(bones, bone => bone.Name == name);

    public Slot? FindSlot(string? name) => Array.Find(slots, slot => slot.Name == name);

    /// <summary>The bone's place in the figure's own space. An unknown one counts as the foot point.</summary>
    public Vector2 BonePosition(string? name) => FindBone(name)?.PositionInFigure ?? Vector2.Zero;

    /// <summary>The bone's turn in the figure's own space, 0 for an unknown one.</summary>
    public float BoneRotation(string? name) => FindBone(name)?.RotationInFigure ?? 0;

    /// <summary>Hangs something on a slot, for good; none or an empty name empties it.</summary>
    public void SetAttachment(string? slotName, string? attachment)
    {
        if (string.IsNullOrEmpty(slotName) || data == null) // a figure that is missing has been told of; one that is going needs nothing
            return;

        if (FindSlot(slotName) is not { } slot || !slot.Dress(attachment))
        {
            Log.WarnOnce(
                $"attachment {data?.Key} {slotName} {attachment}", $"the figure '{data?.Key}' has no slot '{slotName}' for '{attachment}'");
            return;
        }

        if (IsPlaying)
            Pose(); // the animation may show something of its own there
        looksNew = true;
    }

    /// <summary>Hides or shows one part, until it is changed again.</summary>
    public void SetSlotAlpha(string? slotName, float alpha)
    {
        if (FindSlot(slotName) is not { } slot)
        {
            Log.WarnOnce($"slot {data?.Key} {slotName}", $"the figure '{data?.Key}' has no slot '{slotName}'");
            return;
        }

        slot.Alpha = alpha;
        looksNew = true;
    }

    /// <summary>As fresh from the file: for figures that go back to the pool. Speed and clock stay, the next user sets them.</summary>
    public void ForgetUser()
    {
        EventReached = null;
        Completed = null;
        Posed = null;
        ClearTracks();
        foreach (var slot in slots)
            slot.Undress();
        Opacity = 1;
        FadesAsOne = false;
        ResetPose();
    }

    protected override void OnCreated()
    {
        Renderer = Owner.GetOrAdd<MeshRenderer>();
        Renderer.Mesh = mesh;
        Renderer.Texture = data?.Texture;
    }

    protected override void OnFrame() => Advance(Clock.Delta() * speed);

    protected override void OnLateFrame() => BuildMesh();

    internal void PlaceBones()
    {
        foreach (var bone in bones)
            bone.Place();
        looksNew = true;
    }

    internal void BuildMesh()
    {
        if (!looksNew)
            return;

        looksNew = false;
        FadesAsOne &= opacity < 1;
        Renderer?.PictureAlpha = FadesAsOne ? opacity : 1;
        FigureMesh.Build(mesh, slots, order, FadesAsOne ? 1 : opacity);
    }

    private bool IsPlaying
    {
        get
        {
            foreach (var track in tracks)
            {
                if (track != null)
                    return true;
            }

            return false;
        }
    }

    private void Advance(float seconds)
    {
        if (seconds <= 0)
            return;

        var moved = false;
        for (var i = 0; i < tracks.Count; i++) // a subscriber may play, clear or destroy
        {
            if (tracks[i] is { } track)
                moved |= Advance(track, track.IsNew ? 0 : seconds);
        }

        if (moved && IsPlaying)
            Pose();
    }

    /// <summary>Moves one track on and tells everything that it passes. True if the figure may look different now.</summary>
    private bool Advance(AnimationTrack track, float seconds)
    {
        var motion = track.Motion;
        var end = track.Time + seconds;
        while (true)
        {
            if (!TellEvents(track, Math.Min(end, motion.Duration)))
                return true;

            if (end < motion.Duration || track.HasEnded)
                break;

            track.Time = motion.Duration;
            track.HasEnded = !track.Loop || motion.Duration <= 0;
            try
            {
                track.TellCompleted();
                Completed?.Invoke(this, track);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"the end of '{track.Animation}' of '{Owner.Name}'");
            }

            if (Track(track.Index) != track)
                return true;

            if (track.HasEnded)
                return true;

            end -= motion.Duration;
            track.Time = 0;
            track.NextEvent = 0;
        }

        track.Time = Math.Min(end, motion.Duration);
        return !track.HasEnded || track.TakeNews();
    }

    /// <summary>False once the track was replaced: then the rest of its events is void.</summary>
    private bool TellEvents(AnimationTrack track, float until)
    {
        var events = track.Motion.Events;
        while (track.NextEvent < events.Count && events[track.NextEvent].Time <= until)
        {
            var (time, news) = events[track.NextEvent++];
            if (EventReached == null)
                continue;

            // Whoever strikes at this beat needs hand and hit box where they are now, also if the frame goes on for long after it.
            track.Time = time;
            Pose();
            foreach (var subscriber in Delegate.EnumerateInvocationList(EventReached))
            {
                try
                {
                    subscriber(this, track, news);
                }
                catch (Exception exception)
                {
                    Log.Error(exception, $"'{news.Name}' of '{Owner.Name}'");
                }

                if (EventReached == null)
                    break; // sent back to the pool
            }

            if (Track(track.Index) != track)
                return false;
        }

        return true;
    }

    private void Pose()
    {
        foreach (var bone in bones)
            bone.Rest();
        foreach (var slot in slots)
            slot.Rest();
        order = null;
        foreach (var track in tracks)
        {
            if (track is { Alpha: > 0 })
                track.Motion.Apply(bones, slots, track.Time, Math.Min(1, track.Alpha), ref order);
        }

        Posed?.Invoke(this);
        PlaceBones();
    }
}
