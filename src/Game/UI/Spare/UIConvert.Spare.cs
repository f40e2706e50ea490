namespace Game.UI;

partial class UIConvert
{
    public static Vector2 convertToWorldSpace(UIObject obj, float x, float y) => convertToWorldSpace(obj, new Vector2(x, y));

    public static Vector2 convertToNodeSpace(UIObject obj, Vector2 vector) => convertScreenPosToNodeSpace(obj, vector);

    public static Vector2 convertToNodeSpace(UIObject obj, float x, float y) => convertToNodeSpace(obj, new Vector2(x, y));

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
}
