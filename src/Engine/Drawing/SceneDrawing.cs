using System.Numerics;
using Engine.Scenes;
using Engine.Window;

namespace Engine.Drawing;

/// <summary>Draws the world as the cameras see it.</summary>
internal static class SceneDrawing
{
    private static readonly List<Camera> Cameras = [];

    public static void Add(Camera camera) => Cameras.Add(camera);

    public static void Remove(Camera camera) => Cameras.Remove(camera);

    /// <param name="canvas">Scaled to logical pixels, y down.</param>
    public static void Draw(Canvas canvas)
    {
        DrawLists.Refresh();
        SortCameras();
        canvas.Visible = new Rect(0, 0, Screen.Width, Screen.Height);
        foreach (var camera in Cameras)
        {
            if (camera.ClearColor.A > 0)
                canvas.Target.DrawColor(camera.ClearColor.ToSkia());
            var view = camera.View;
            var scale = Screen.Size / view.Size;
            canvas.View = new Matrix3x2(scale.X, 0, 0, -scale.Y, -view.X * scale.X, view.FarY * scale.Y);
            Draw(canvas, DrawLists.Scene, camera.LayerMask);
            canvas.Flush();
        }
    }

    public static void Draw(Canvas canvas, DrawList list, uint layers)
    {
        foreach (var item in list.Items)
        {
            // An earlier one's drawing can't change the lists, but a screen may be drawn long after they were made.
            if (!item.Thing.IsWorking)
                continue;

            if (item.Thing is SortingGroup group)
                Draw(canvas, group.Members, layers);
            else if ((layers & 1u << item.Thing.Owner.Layer) != 0)
                ((Renderer)item.Thing).Draw(canvas);
        }
    }

    public static void Reset()
    {
        Cameras.Clear();
        DrawLists.Reset();
        SceneObjectView.Reset();
    }

    private static void SortCameras()
    {
        for (var i = 1; i < Cameras.Count; i++)
        {
            for (var at = i; at > 0 && Cameras[at].Depth < Cameras[at - 1].Depth; at--)
                (Cameras[at], Cameras[at - 1]) = (Cameras[at - 1], Cameras[at]);
        }
    }
}
