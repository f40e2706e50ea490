using System.Numerics;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>
/// The battle's camera with its two followers: "BattleCamera" for the fight and "EducationCamera" for the time between fights.
/// <see cref="Page"/> chooses which one moves the view.
/// </summary>
public sealed class BattleCameraRig : Component
{
    // The object layers of the battlefield. Objects on the layer "UI" (5) are shown by screens.
    private const uint BattleLayers = 1 | 0xFFF00;

    private readonly Listeners updated = new("news of the battle camera");

    /// <summary>
    /// Raised once in each frame after the camera has moved, also while the game is paused. Handlers may be added and removed in it.
    /// </summary>
    public event Action Updated
    {
        add => updated.Add(value);
        remove => updated.Remove(value);
    }

    /// <summary>The rig that is in use; there is one while the main screen is loaded.</summary>
    public static BattleCameraRig? Current { get; private set; }

    public Camera Camera { get; private set; } = null!;

    public FollowCamera BattleCamera { get; private set; } = null!;

    public FollowCamera EducationCamera { get; private set; } = null!;

    /// <summary>1 during a battle, 0 otherwise.</summary>
    public int Page { get; set; }

    /// <summary>What both followers follow; null lets them stand still.</summary>
    public Transform? Follow
    {
        get => BattleCamera.Follow;
        set => BattleCamera.Follow = EducationCamera.Follow = value;
    }

    /// <summary>Half the height of the view in units at the usual distance, for the camera and both followers.</summary>
    public float HalfHeight
    {
        get => BattleCamera.HalfHeight;
        set => Camera.HalfHeight = BattleCamera.HalfHeight = EducationCamera.HalfHeight = value;
    }

    /// <summary>Returns the current rig, or makes one.</summary>
    public static BattleCameraRig Create() => Current.IsAlive() ? Current : new SceneObject("BattleCameraRig").Add<BattleCameraRig>();

    protected override void OnCreated()
    {
        Camera = new SceneObject("Camera", Owner).Add<Camera>();
        Camera.LayerMask = BattleLayers;
        BattleCamera = new SceneObject("BattleCamera", Owner).Add<FollowCamera>();
        BattleCamera.Owner.Add<CameraConfiner>();
        BattleCamera.Owner.Add<CameraShake>().Enabled = false;
        EducationCamera = new SceneObject("EducationCamera", Owner).Add<FollowCamera>();
        HalfHeight = Camera.HalfHeight;
        BattleCamera.Rest();
        EducationCamera.Rest();
        Place();
    }

    protected override void OnEnabled() => Current = this;

    protected override void OnDisabled()
    {
        if (Current == this)
            Current = null;
    }

    /// <summary>Called last in a frame, after everything else has moved.</summary>
    internal static void MoveCurrent()
    {
        if (Current is not { } rig)
            return;

        rig.BattleCamera.Advance(Time.Delta);
        rig.EducationCamera.Advance(Time.Delta);
        rig.Place();
        rig.updated.Tell();
    }

    private void Place()
    {
        var follower = Page == 1 ? BattleCamera : EducationCamera;
        var shake = follower.Get<CameraShake>() is { IsWorking: true } working ? working.GetOffset() : Vector2.Zero;
        Camera.HalfHeight = follower.HalfHeight * follower.Distance;
        Camera.Transform.Position = follower.Middle + shake;
    }
}
