/*
 * Paints the scene once through each registered camera, lowest depth first, so later cameras draw
 * over earlier ones. Both ways in, the window's canvas and a picture into a texture, refresh the
 * shared draw lists before any camera reads them. Each camera then sets the canvas's view, and the
 * list's items are drawn in order, sorting groups recursing into their members.
 */
using System.Numerics;
using Engine.Window;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws the world through all cameras.</summary>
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
        foreach (var camera in Cameras)
            Draw(canvas, camera, Screen.Size);
    }

    /// <summary>Draws the current view of the camera into a texture, also if the camera is disabled.</summary>
    public static Texture TakePicture(Camera camera, int width, int height)
    {
        DrawLists.Refresh();
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Clear();
        Draw(new Canvas(surface.Canvas), camera, new Vector2(width, height));
        return new Texture(surface.Snapshot(), camera.Owner.Name);
    }

    public static void Draw(Canvas canvas, DrawList list, uint layers)
    {
        foreach (var item in list.Items)
        {
            // A screen may be drawn long after the lists were made, so the renderer may have been disabled since.
            if (!item.Thing.IsWorking)
                continue;

            // A group's own layer is not tested, only those of its members; layer 3 needs bit 8 in
            // the mask.
            if (item.Thing is SortingGroup group)
                Draw(canvas, group, layers);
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

    private static void Draw(Canvas canvas, Camera camera, Vector2 size)
    {
        // With zero alpha, what earlier cameras drew stays visible.
        if (camera.ClearColor.A > 0)
            canvas.Target.DrawColor(camera.ClearColor.ToSkia());
        var view = camera.View;
        var scale = size / view.Size;
        canvas.Visible = new Rect(0, 0, size.X, size.Y);
        // Flips y and moves the view's left and far edges to 0: at 100 pixels per unit, X = -5 and
        // FarY = 3 put (-5, 3) at (0, 0).
        canvas.View = new Matrix3x2(scale.X, 0, 0, -scale.Y, -view.X * scale.X, view.FarY * scale.Y);
        Draw(canvas, DrawLists.Scene, camera.LayerMask);
        canvas.Flush();
    }

    private static void Draw(Canvas canvas, SortingGroup group, uint layers)
    {
        var view = canvas.View;
        // Multiplied from the left, the shift applies before scaling, so it is in world units, and
        // nested groups' shifts add up.
        canvas.View = Matrix3x2.CreateTranslation(group.DrawnAside) * view;
        Draw(canvas, group.Members, layers);
        canvas.View = view;
    }

    private static void SortCameras()
    {
        // Insertion sort, as the strict comparison keeps cameras of equal depth in their present
        // order, which List.Sort doesn't guarantee.
        for (var i = 1; i < Cameras.Count; i++)
        {
            for (var at = i; at > 0 && Cameras[at].Depth < Cameras[at - 1].Depth; at--)
                (Cameras[at], Cameras[at - 1]) = (Cameras[at - 1], Cameras[at]);
        }
    }
}
