using Engine.Window;

namespace Game.UI;

/// <summary>
/// Converts points between elements, the screen and cameras. In elements y points down; on the screen and for cameras it points up.
/// </summary>
public static class UIConvert
{
    public static Vector2 convertToWorldSpace(UIObject obj, Vector2 vector) => Flip(obj.ToScreen(vector));

    public static Vector2 convertToWorldSpace(UIObject obj, float x, float y) => convertToWorldSpace(obj, new Vector2(x, y));

    public static Vector2 convertToNodeSpace(UIObject obj, Vector2 vector) => convertScreenPosToNodeSpace(obj, vector);

    public static Vector2 convertToNodeSpace(UIObject obj, float x, float y) => convertToNodeSpace(obj, new Vector2(x, y));

    public static Vector2 convertScreenPosToNodeSpace(UIObject obj, Vector2 vector) => obj.FromScreen(Flip(vector));

    public static Vector2 convertScreenPosToNodeSpace(UIObject obj, float x, float y) =>
        convertScreenPosToNodeSpace(obj, new Vector2(x, y));

    /// <summary>The position in a camera's picture of a point of the screen.</summary>
    public static Vector2 convertToScreenPos(UIObject obj, Camera camera, Vector2 vector) =>
        camera.WorldToScreen(convertToWorldSpace(obj, vector));

    /// <summary>Disposes the content of a graph; the graph stays.</summary>
    public static void NativeObjectDispose(Graph graph)
    {
        if (graph.Parent != null)
            graph.Native = null;
    }

    private static Vector2 Flip(Vector2 point) => point with { Y = Screen.Height - point.Y };
}
