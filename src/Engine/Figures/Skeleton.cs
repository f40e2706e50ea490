using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Figures;

/// <summary>
/// A playing figure: a hero, a foe, an effect, an animated picture on a screen. Set its <see cref="Data"/>, then call
/// <see cref="Play"/>. It is drawn in the object's own space, 100 authored pixels to a unit.
/// </summary>
public class Skeleton : Component
{
    /// <summary>Seconds that a flash lasts, and the least time from one to the next.</summary>
    private const float FlashTime = 0.07f, FlashPause = 0.35f;

    private const float FlashWhiteness = 0.6f;

    private readonly List<AnimationTrack?> tracks = [];
    private readonly Mesh mesh = new();
    private SkeletonData? data;
    private Bone[] bones = [];
    private Slot[] slots = [];
    private int[]? order;
    private float speed = 1;
    private float opacity = 1;
    private float sinceFlash = FlashPause;
    private bool looksNew;

    /// <summary>
    /// Raised for each event of an animation, in each pass of a loop, even if a long frame passes several. The figure has the pose of that
    /// moment.
    /// </summary>
    public event Action<Skeleton, AnimationTrack, AnimationEvent>? EventReached;

    /// <summary>Raised when an animation ends on any track, and after each pass of a loop.</summary>
    public event Action<Skeleton, AnimationTrack>? Completed;

    /// <summary>Raised after the animations have moved the bones. Code that turns bones itself does it here, every time.</summary>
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

    /// <summary>Multiplies the speed of all animations; 0 freezes them.</summary>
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

    /// <summary>Applies <see cref="Opacity"/> to the finished picture instead of each part, until the figure is opaque again.</summary>
    public bool FadesAsOne { get; set; }

    /// <summary>The figure's own opacity, 0 to 1.</summary>
    public float Opacity
    {
        get => opacity;
        set
        {
            looksNew |= opacity != value;
            opacity = value;
        }
    }

    /// <summary>From back to front in the usual drawing order.</summary>
    public ReadOnlySpan<Slot> Slots => slots;

    public ReadOnlySpan<Bone> Bones => bones;

    /// <summary>Figures are updated after the battle, so that they show its effects in the same frame.</summary>
    protected internal override int PassOrder => 200;

    /// <summary>
    /// Replaces the animation of a track and starts from the beginning, even if it is the same one. The figure takes its first pose at once.
    /// </summary>
    /// <returns>The duration in seconds at normal speed. An unknown or empty name plays nothing and returns 0.</returns>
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

    /// <summary>The animation on that track, or null.</summary>
    public AnimationTrack? Track(int index) => index >= 0 && index < tracks.Count ? tracks[index] : null;

    /// <summary>Stops that track. If no other is playing, the figure keeps its pose.</summary>
    public void ClearTrack(int index)
    {
        if (Track(index) == null)
            return;

        tracks[index] = null;
        if (IsPlaying)
            Pose();
    }

    public void ClearTracks() => tracks.Clear();

    /// <summary>Returns to the rest pose. Attachments that were set by code stay.</summary>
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

    /// <summary>Called for every hit and shot, so it makes no closure.</summary>
    public Bone? FindBone(string? name)
    {
        foreach (var bone in bones)
        {
            if (bone.Name == name)
                return bone;
        }

        return null;
    }

    public Slot? FindSlot(string? name) => Array.Find(slots, slot => slot.Name == name);

    /// <summary>The bone's position in the figure's own space; the foot point for an unknown bone.</summary>
    public Vector2 BonePosition(string? name) => FindBone(name)?.PositionInFigure ?? Vector2.Zero;

    /// <summary>The bone's rotation in the figure's own space, 0 for an unknown one.</summary>
    public float BoneRotation(string? name) => FindBone(name)?.RotationInFigure ?? 0;

    /// <summary>Sets a slot's attachment for good; null or an empty name empties the slot.</summary>
    public void SetAttachment(string? slotName, string? attachment)
    {
        if (string.IsNullOrEmpty(slotName) || data == null) // destroyed, or without a file, which the log says already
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

    /// <summary>Sets the opacity of one part until it is changed again.</summary>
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

    /// <summary>Gives all slots the attachments and opacity of the rest pose.</summary>
    public void Undress()
    {
        foreach (var slot in slots)
            slot.Undress();
        looksNew = true;
    }

    /// <summary>Shows the figure in white for a moment, unless it has just done so: it must not flicker.</summary>
    public void Flash()
    {
        if (sinceFlash < FlashPause)
            return;

        sinceFlash = 0;
        Renderer?.Whiteness = FlashWhiteness;
    }

    /// <summary>Resets the figure before it returns to the pool. Speed and clock stay, the next user sets them.</summary>
    public void ForgetUser()
    {
        EventReached = null;
        Completed = null;
        Posed = null;
        ClearTracks();
        Undress();
        Opacity = 1;
        FadesAsOne = false;
        sinceFlash = FlashPause;
        Renderer?.Whiteness = 0;
        ResetPose();
    }

    protected override void OnCreated()
    {
        Renderer = Owner.GetOrAdd<MeshRenderer>();
        Renderer.Mesh = mesh;
        Renderer.Texture = data?.Texture;
    }

    protected override void OnFrame()
    {
        Advance(Clock.Delta() * speed);
        if (sinceFlash >= FlashPause)
            return;

        sinceFlash += Clock.Delta();
        if (sinceFlash >= FlashTime)
            Renderer?.Whiteness = 0;
    }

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

    /// <summary>Advances one track and raises the events that it passes. Returns whether the figure may look different now.</summary>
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

    /// <summary>Returns false if a listener has replaced the track's animation: then its remaining events are dropped.</summary>
    private bool TellEvents(AnimationTrack track, float until)
    {
        var events = track.Motion.Events;
        while (track.NextEvent < events.Count && events[track.NextEvent].Time <= until)
        {
            var (time, news) = events[track.NextEvent++];
            if (EventReached == null)
                continue;

            // Listeners need hand and hit box where they are at this event, even if the frame lasts much longer.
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
