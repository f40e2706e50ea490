namespace Game.UI;

/// <summary>
/// Between the field and the screen: where on a screen a unit is seen, and over which place of the field an element lies.
/// </summary>
public static partial class UIAction
{
    /// <summary>Sees the field: the battle's own, unless another one is set.</summary>
    public static Camera? battleCamera
    {
        get => field ?? BattleCameraRig.Current?.Camera;
        set;
    }

    /// <summary>A point of an element in the space of a node.</summary>
    public static Vector2 transformPoint(UIObject sourceObj, Vector2 pos, INode targetNode, Camera? camera = null)
    {
        camera ??= battleCamera;
        return camera == null
            ? default
            : targetNode.convertToNodeSpace(camera.ScreenToWorld(UIConvert.convertToWorldSpace(sourceObj, pos)));
    }

    /// <summary>A point of a node in the space of an element.</summary>
    public static Vector2 transformPoint(INode sourceNode, Vector2 pos, UIObject targetObject, Camera? camera = null)
    {
        camera ??= battleCamera;
        return camera == null
            ? default
            : UIConvert.convertScreenPosToNodeSpace(targetObject, camera.WorldToScreen(sourceNode.convertToWorldSpace(pos)));
    }
}
