using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Figures;

/// <summary>
/// A playing figure: a hero, a foe, an effect, an animated picture on a screen. Set its <see cref="Data"/>, then call
/// <see cref="Play"/>. It is drawn in the object's own space, 100 authored pixels to a unit.
/// </summary>
public partial class Skeleton : Component
{
    /// <summary>Seconds that a flash lasts, and the least time from one to the next.</summary>
    private const float FlashTime = 0.07f, FlashPause = 0.7f;

    private const float FlashWhiteness = 0.2f;

    private readonly Mesh mesh = new();
    private SkeletonData? data;
    private Bone[] bones = [];
    private Slot[] slots = [];
    private int[]? order;
    private float speed = 1;
    private float opacity = 1;
    private float sinceFlash = FlashPause;
    private float haze;
    private bool looksNew;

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
            Renderer?.Texture = value?.Texture;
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

    /// <summary>Draws a line of this colour around the whole figure until its next user; null for none.</summary>
    public Color? Rim { set => Renderer?.Rim = value; }

    /// <summary>Fills the whole figure with this colour until its next user; null shows it as it is drawn.</summary>
    public Color? Silhouette { set => Renderer?.Silhouette = value; }

    /// <summary>From 0 to 1: how much white mist lies over the figure, until its next user.</summary>
    public float Haze
    {
        get => haze;
        set
        {
            haze = value;
            ShowWhite();
        }
    }

    /// <summary>From back to front in the usual drawing order.</summary>
    public ReadOnlySpan<Slot> Slots => slots;

    public ReadOnlySpan<Bone> Bones => bones;

    /// <summary>Figures are updated after the battle, so that they show its effects in the same frame.</summary>
    protected internal override int PassOrder => 200;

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

    /// <summary>Gives all slots the attachments and colours of the rest pose.</summary>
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
        ShowWhite();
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
        Haze = 0;
        Rim = null;
        Silhouette = null;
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
        ShowWhite();
    }

    protected override void OnLateFrame() => BuildMesh();

    private void ShowWhite() => Renderer?.Whiteness = sinceFlash < FlashTime ? FlashWhiteness : haze;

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
