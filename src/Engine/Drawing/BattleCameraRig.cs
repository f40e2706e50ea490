using System.Numerics;
using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>
/// The battle's camera and what moves it: two followers, "BattleCamera" for the fight and "EducationCamera" for the time between
/// fights, of which <see cref="Page"/> chooses one.
/// </summary>
public sealed class BattleCameraRig : Component
{
    /// <summary>Under this name the game asks for the rig.</summary>
    public const string TemplateName = "BattleCamera";

    /// <summary>Raised once in each frame after the camera moved, also while the game is paused. Handlers may come and go in it.</summary>
    public event Action? Updated;

    public Camera Camera { get; private set; } = null!;

    public FollowCamera BattleCamera { get; private set; } = null!;

    public FollowCamera EducationCamera { get; private set; } = null!;

    /// <summary>1 while a battle rules the view, 0 otherwise.</summary>
    public int Page { get; set; }

    /// <summary>What both followers follow; none lets them stand.</summary>
    public Transform? Follow
    {
        get => BattleCamera.Follow;
        set => BattleCamera.Follow = EducationCamera.Follow = value;
    }

    /// <summary>Half the height of the view, of the camera and of both followers.</summary>
    public float HalfHeight
    {
        get => Camera.HalfHeight;
        set => Camera.HalfHeight = BattleCamera.HalfHeight = EducationCamera.HalfHeight = value;
    }

    public static BattleCameraRig Create()
    {
        var rig = new SceneObject("BattleCameraRig").Add<BattleCameraRig>();
        rig.Camera = new SceneObject("Camera", rig.Owner).Add<Camera>();
        rig.BattleCamera = new SceneObject("BattleCamera", rig.Owner).Add<FollowCamera>();
        rig.BattleCamera.Owner.Add<CameraConfiner>();
        rig.BattleCamera.Owner.Add<CameraShake>().Enabled = false;
        rig.EducationCamera = new SceneObject("EducationCamera", rig.Owner).Add<FollowCamera>();
        return rig;
    }

    /// <summary>Called by the frame when everything else has moved.</summary>
    internal void Move(float seconds)
    {
        BattleCamera.Advance(seconds);
        EducationCamera.Advance(seconds);
        Camera.Transform.Position = (Page == 1 ? BattleCamera : EducationCamera).ShownPosition;
        Updated?.Invoke();
    }
}
