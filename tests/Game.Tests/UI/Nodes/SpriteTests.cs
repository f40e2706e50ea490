using Engine.UI.Layouts;
using SkiaSharp;

namespace Game.Tests.UI;

public sealed class SpriteTests : GameTest
{
    public SpriteTests()
    {
        MakeNodeScene();
        var package = new LayoutPackage { Name = "TestUI" };
        package.Pictures.Add(Picture("Trimmed", new LayoutPicture { Width = 60, Height = 40, OffsetX = 10, OffsetY = 30, FullWidth = 100, FullHeight = 80 }));
        package.Pictures.Add(Picture("Frame", new LayoutPicture
        {
            Width = 100, Height = 50, FullWidth = 100, FullHeight = 50, SliceLeft = 10, SliceTop = 20, SliceRight = 30, SliceBottom = 5,
        }));
        // The package is written and opened again, so the pictures pass through the file format.
        // 200 x 100 pixels make the 20000 entries, and their white is what Look recognises.
        UIPackages.Add(LayoutFile.Open(LayoutFile.Write(package)), _ => Texture.FromPixels(200, 100, [.. Enumerable.Repeat(Color32.White, 20000)]));

        static LayoutPicture Picture(string name, LayoutPicture picture)
        {
            (picture.Name, picture.Id) = (name, LayoutPackage.IdFor(name));
            return picture;
        }
    }

    [Fact]
    public void A_trimmed_picture_is_held_by_the_middle_of_the_whole_one()
    {
        var sprite = CCSprite.sprite("ui://TestUI/Trimmed");
        // The size is that of the whole picture, 100 x 80 at 100 pixels to a unit, not of the 60 x
        // 40 piece.
        Assert.Equal(new Vector2(1, 0.8f), sprite.size);
        Assert.Equal(new Vector2(10, 10), sprite.textureOffset);
        // The piece lies at the top of a texture 100 high. Counted from below, it begins at 100 -
        // 40 = 60.
        Assert.Equal(new Rect(0, 60, 60, 40), sprite.textureRect);
        // The whole picture's middle (50, 40) is 50 - 10 = 40 from the piece's left edge and 40 -
        // 30 = 10 below its top, thus 30 of 40 from its bottom.
        Assert.Equal((40 / 60f, 0.75f), (sprite.pivot.X, sprite.pivot.Y));

        var shared = CCSprite.sprite("ui://TestUI/Trimmed");
        Assert.Same(sprite.spriteRenderer.Sprite, shared.spriteRenderer.Sprite);
        shared.anchorPoint = Vector2.Zero;
        // The whole picture's lower left corner is 10 left of the piece and 10 below it, hence -10
        // / 60 and -10 / 40. The first sprite mustn't change along with this one, though both
        // shared one until now.
        Assert.Equal(new Vector2(-10 / 60f, -0.25f), shared.spriteRenderer.Sprite!.Pivot);
    }

    [Fact]
    public void A_picture_that_stretches_follows_the_nodes_size()
    {
        var frame = CCSprite.sprite("ui://TestUI/Frame");
        frame.size = new Vector2(3, 2);
        Assert.Equal((SpriteDrawMode.Sliced, new Vector2(3, 2)), (frame.spriteRenderer.DrawMode, frame.spriteRenderer.Size));
        // The border lists left, bottom, right and top.
        Assert.Equal(new Border(10, 5, 30, 20), frame.spriteRenderer.Sprite!.Border);

        frame.frameName = "ui://TestUI/Nothing";
        Assert.Equal((null, Vector2.Zero), (frame.spriteRenderer.Sprite, frame.size));
    }

    [Theory]
    [InlineData(CCSpriteMaskDirection.Horizontal, "..######..", "#####")]
    [InlineData(CCSpriteMaskDirection.Vertical, "##########", ".###.")]
    [InlineData(CCSpriteMaskDirection.Hollow, "##......##", "#...#")]
    public void A_mask_shows_as_much_as_its_progress_says(CCSpriteMaskDirection direction, string across, string upwards)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var bar = CCSprite.sprite("ui://TestUI/Frame");
        // The picture is 1 x 0.5, so this makes the bar of 2 x 0.5 that Look samples.
        bar.width *= 2;
        Assert.Equal(("##########", "#####"), Look(camera));

        bar.maskDirection = direction;
        bar.createMask();
        // Of 10 places across, 6 belong to the progress, and of 5 upwards, 3. The hollow mask
        // hides these and shows the rest, so at 1 nothing is left of it.
        bar.maskProgress = 0.6f;
        Assert.Equal((across, upwards), Look(camera));
        bar.maskProgress = 1;
        Assert.Equal(direction == CCSpriteMaskDirection.Hollow ? ("..........", ".....") : ("##########", "#####"), Look(camera));

        // The next user gets the sprite whole.
        bar.maskProgress = 0.6f;
        bar.removeFromParent();
        // Takes sprites until the bin hands out the same bar again, which the loop relies on to
        // end.
        while (CCSprite.sprite("ui://TestUI/Frame") != bar)
            continue;
        bar.width *= 2;
        Assert.Equal(("##########", "#####"), Look(camera));
    }

    [Fact]
    public void A_coloured_area_has_the_nodes_opacity_at_its_corners()
    {
        var veil = CCNodeColor.nodeColor(Color.Black, 100, 50);
        veil.alpha = 0.4f;
        // Called by hand, as no frame runs here to bring the mesh up to date.
        veil.update(0);
        Assert.Equal([new(0, 0), new(0, 50), new(100, 50), new(100, 0)], veil.mesh.Positions.ToArray());
        Assert.Equal([0, 1, 2, 0, 2, 3], veil.mesh.Triangles.ToArray());
        // 255 * 0.4 = 102.
        Assert.All(veil.mesh.Colors.ToArray(), corner => Assert.Equal(102, corner.A));

        veil.alpha = 0;
        veil.allColors = [Color.White, Color.Black];
        veil.update(0);
        // Two colours alternate over the four corners, while the opacity still comes from the
        // node.
        Assert.Equal([255, 0, 255, 0], veil.mesh.Colors.ToArray().Select(corner => (int)corner.R));
        Assert.All(veil.mesh.Colors.ToArray(), corner => Assert.Equal(0, corner.A));
    }

    [Fact]
    public void An_outline_is_cut_into_triangles_and_a_frame_has_a_middle()
    {
        var area = CCNodeColor.nodeColor(Color.Black, 1, 1);
        area.DrawPolygon([new(0, 0), new(0, -2), new(2, -3), new(4, -2), new(4, 0)], Color.White, null);
        // Five corners make 5 - 2 = 3 triangles. Their area is a 4 x 2 rectangle and a tip of 4 *
        // 1 / 2, together 10.
        Assert.Equal(3, area.mesh.IndexCount / 3);
        Assert.Equal(10, Enumerable.Range(0, 3).Sum(i => Area(area.mesh, i * 3)), 0.001f);

        area.DrawRect(new Rect(0, 0, 10, 6), 1, Color.Black, Color.White, null);
        // Four sides and the middle are 5 rectangles of 4 corners and 6 indices each. The polygon
        // drawn before is replaced, not added to.
        Assert.Equal((20, 30), (area.mesh.VertexCount, area.mesh.IndexCount));
        // The middle comes last, from vertex 16 on, and lies 1 inside the 10 x 6 frame, with y
        // running downwards.
        Assert.Equal([new(1, -5), new(1, -1), new(9, -1), new(9, -5)], area.mesh.Positions[16..].ToArray());
        Assert.Equal((0, 255), (area.mesh.Colors[15].R, area.mesh.Colors[16].R));

        static float Area(Mesh mesh, int at)
        {
            var (a, b, c) = (mesh.Positions[mesh.Triangles[at]], mesh.Positions[mesh.Triangles[at + 1]], mesh.Positions[mesh.Triangles[at + 2]]);
            // Half the cross product of two sides; the absolute value makes the turning direction
            // irrelevant.
            return MathF.Abs((b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y)) / 2;
        }
    }

    [Fact]
    public void An_image_lies_around_its_place_at_every_size()
    {
        var image = CCImage.image("ui://TestUI/Trimmed");
        image.xy = new Vector2(3, 4);
        image.scale = 2;
        Assert.Equal(new Vector2(3, 4), image.xy);
        // At scale 2 the image measures 2 x 1.6 around (3, 4), so the corner is at (3 - 1, 4 +
        // 0.8).
        Assert.Equal(new Vector2(2, 4.8f), image.convertToWorldSpace(0, 0)); // its upper left corner
        image.x = 5;
        Assert.Equal(new Vector2(5, 4), image.xy);
    }

    [Fact]
    public void A_particle_effect_grows_with_all_below_it()
    {
        var top = new SceneObject().Add<ParticleSystem>();
        var below = new SceneObject("spark", top.Owner).Add<ParticleSystem>();
        // The lower one is set first and then carried along by the upper one, so its local
        // position stays (1, 1) and can grow to 50. The other way round it would be 0.
        top.Transform.Position = below.Transform.Position = Vector2.One;
        top.StartSize = 10;
        below.Force[1] = 2;
        top.Scale(50);
        Assert.Equal((500f, 100f), (top.StartSize.Max, below.Force[1].Min));
        Assert.Equal((1f, 50f), (top.Transform.LocalPosition.X, below.Transform.LocalPosition.X));

        ParticleScaler.ScaleSystem(below, 2, true, new ParticleScalerOptions { force = false });
        // With force switched off, only the start size doubles, from 50 to 100.
        Assert.Equal((100f, 2f), (below.Force[1].Min, below.StartSize.Multiplier / 50));
    }

    [Fact]
    public void Cells_of_a_grid_move_alone_unless_they_are_locked()
    {
        var grid = CCSpriteGridNode.gridNode();
        grid.size = new Vector2(3, 3);
        grid.setGridWidthAndHeight(3, 3);
        // Of the 3 x 3 cells only the middle one, 4, has neighbours on all sides.
        Assert.Equal([4], Enumerable.Range(0, 9).Where(cell => !grid.isEdge(cell)));
        Assert.Equal(new Vector4(2, 2, 0, 1), grid.vertex![8].bl.position);

        grid.toLock(4);
        grid.setVertex(4, new Vector2(9, 9));
        grid.setVertex(0, new Vector2(-1, 0));
        // The locked cell stays at its place in column 1.
        Assert.Equal(1, grid.vertex[4].bl.position.X);
        // The change reaches the mesh with the next frame.
        Frames(1);
        Assert.Equal(new Vector2(-1, 0), ((MeshRenderer)grid.render!).Mesh!.Positions[0]);
        grid.markAsDirty();
        grid.resetGrid();
        Assert.Equal(0, grid.vertex[0].bl.position.X);

        grid.setGridWidthAndHeight(1, 1);
        // A single cell counts as no grid.
        Assert.Equal(0u, grid.gridCount);
    }

    /// <summary>Where the bar of 2 x 0.5 metres in the middle of the picture is seen, along its middle lines.</summary>
    private static (string Across, string Upwards) Look(Camera camera)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        GameLoop.Draw(new Canvas(surface.Canvas));
        using var picture = surface.Snapshot();
        using var pixels = SKBitmap.FromImage(picture);
        return (Line(10, new Vector2(2, 0)), Line(5, new Vector2(0, 0.5f)));

        string Line(int places, Vector2 length) => string.Concat(Enumerable.Range(0, places).Select(place =>
        {
            // Samples the middle of each place: the first of 10 over a length of 2 is at (0.05 -
            // 0.5) * 2 = -0.9, the last at 0.9.
            var screen = camera.WorldToScreen(length * ((place + 0.5f) / places - 0.5f));
            // The bitmap counts rows from the top and the camera from the bottom, so y is turned
            // over.
            return pixels.GetPixel((int)screen.X, (int)(Screen.Height - screen.Y)).Red > 128 ? '#' : '.';
        }));
    }
}
