namespace Game.UI;

/// <summary>
/// Converts positions between the battlefield and the screen.
/// </summary>
public static partial class UIAction
{
    private static PerRun<Camera> chosenCamera;

    /// <summary>The camera that shows the field: the battle's own, unless another one is set.</summary>
    public static Camera? battleCamera
    {
        get => chosenCamera.Value ?? BattleCameraRig.Current?.Camera;
        set => chosenCamera.Value = value;
    }

    /// <summary>Converts a point of an element to the space of a node.</summary>
    public static Vector2 transformPoint(UIObject sourceObj, Vector2 pos, INode targetNode, Camera? camera = null)
    {
        camera ??= battleCamera;
        return camera == null
            ? default
            : targetNode.convertToNodeSpace(camera.ScreenToWorld(UIConvert.convertToWorldSpace(sourceObj, pos)));
    }

    /// <summary>Converts a point of a node to the space of an element.</summary>
    public static Vector2 transformPoint(INode sourceNode, Vector2 pos, UIObject targetObject, Camera? camera = null)
    {
        camera ??= battleCamera;
        return camera == null
            ? default
            : UIConvert.convertScreenPosToNodeSpace(targetObject, camera.WorldToScreen(sourceNode.convertToWorldSpace(pos)));
    }
}
