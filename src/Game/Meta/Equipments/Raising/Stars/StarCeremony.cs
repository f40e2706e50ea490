/*
 * Plays the animation for a piece gaining a star, on the component that holds the star view. Play
 * darkens the stage, places the hidden result, then starts one sequence for the piece and one for
 * each material slot, all at the same time. The sequences move copies of the icons, placed over
 * the real cells, so the view itself can be emptied and faded out. Their timings are tied
 * together: the spares reach the meeting point after 25 frames, just when the piece is at its
 * largest and flashes.
 */
using CommonUI;
using EquipmentUI;
using static Game.UI.UITweenConvert;

namespace Game.Meta;

/// <summary>The animation of a new star: the spares fly into the piece, it flashes, and the result appears around it.</summary>
internal sealed class StarCeremony(EquipmentStarNode view, EquipmentStarResultNode resultNode, EquipmentInstance piece)
{
    /// <summary>
    /// Durations below are counted in frames of 1/30 second, so 25 * Frame is about 0.83 seconds.
    /// </summary>
    private const float Frame = 1 / 30f;
    private const float Overhang = 500;

    // Where the spares gather, relative to the centre of the screen: the middle one first, then right and left in turn.
    private static readonly Vector2[] OddPlaces = [new(0, 400), new(400, 300), new(-400, 300), new(400, 700), new(-400, 700)];
    /// <summary>
    /// The tables cover one to five slots: an odd count up to five, an even count up to four. More
    /// slots would index past the end.
    /// </summary>
    private static readonly Vector2[] EvenPlaces = [new(-200, 400), new(200, 400), new(-600, 300), new(600, 300)];

    /// <summary>
    /// Read once at construction, so the view must already have its parent by then.
    /// </summary>
    private readonly UIComponent stage = view.Parent!;

    private Vector2 centerPoint => stage.Size / 2;

    private Vector2 MeetingPoint => centerPoint - new Vector2(0, 220);

    public void Play(Action done)
    {
        var aniBg = new Graph { Alpha = 0 };
        aniBg.DrawRect(UIRoot.Instance.Width + Overhang, UIRoot.Instance.Height + Overhang, 0, Color.Black, Color.Black);
        fadeTo(Place(aniBg, stage, centerPoint), 0.8f, 7 * Frame);
        // The result must be on the stage before RaisePiece, which converts the place of its icon
        // into stage coordinates while building the sequence.
        Place(resultNode, stage, centerPoint).Visible = false;

        RaisePiece(done);
        for (var (slots, i) = (view.materialList.ItemCount, 0); i < slots; i++)
        {
            // Slots left of the middle get a negative side and the even indexes, those right of it
            // the odd ones. With five slots, sides -2, -1, 0, 1, 2 give indexes 4, 2, 0, 1, 3, so
            // the spares keep their order from left to right. With four, sides -1, 0, 1, 2 give 2,
            // 0, 1, 3.
            var side = i - (slots - 1) / 2;
            var place = (slots % 2 == 1 ? OddPlaces : EvenPlaces)[side > 0 ? 2 * side - 1 : -2 * side];
            SendSpare((EquipmentStarMaterialNode)view.materialList.GetItem(i)!, centerPoint + place);
        }
    }

    private static T Place<T>(T node, UIComponent parent, Vector2 middle) where T : UIObject
    {
        parent.AddChild(node);
        // With the pivot as anchor, Position means the middle of the node, so scaling keeps it
        // centred there.
        node.SetPivot(0.5f, 0.5f, asAnchor: true);
        node.Position = middle;
        return node;
    }

    private Vector2 MiddleOf(UIObject node) => node.ConvertTo(node.Size / 2, stage);

    private WeaponIconNode IconOver(UIObject cell, EquipmentInstance? shown)
    {
        var icon = Place(WeaponIconNode.CreateInstance()!, stage, MiddleOf(cell));
        icon.reload(shown);
        icon.Scale = cell.Scale;
        return icon;
    }

    /// <summary>
    /// Hands done to the result's animation, started at the flash; the piece's own sequence runs on
    /// for another 32 frames.
    /// </summary>
    private void RaisePiece(Action done)
    {
        var aniIcon = IconOver(view.weaponIconNode, piece);
        var size = aniIcon.Scale;
        aniIcon.ShowStars(piece.quality);
        view.weaponIconNode.Visible = false;
        var lightLoader =
            new Loader { Url = "ui://EducationUI/skill1light", Size = aniIcon.Size * 2, Alpha = 0, Blend = Blend.Add };
        // As a child of the icon, the light moves and scales with it.
        Place(lightLoader, aniIcon, aniIcon.Size / 2);

        UIAction.createSequence(aniIcon)
            .Append(scaleTo(aniIcon, size * 1.95f, 25 * Frame))
            .Join(moveTo(aniIcon, MeetingPoint, 18 * Frame).WithEase(Ease.OutExpo))
            .Call(() =>
            {
                lightLoader.Alpha = 1;
                fadeTo(lightLoader, 0, 1.1f);
            })
            .Append(scaleTo(aniIcon, size * 1.2f, 2 * Frame))
            .Call(() =>
            {
                UIEffect.Play("eft_ui_7", aniIcon, aniIcon.Size / 2, 2);
                // The quality is read again at this moment, so the count is right only while the
                // piece still has its old quality.
                aniIcon.ShowStars(piece.quality + 1);
                resultNode.ani.Play(done);
                fadeTo(view, 0, 0.2f).OnCompleted = () => view.Visible = false;
            })
            .Append(scaleTo(aniIcon, size * 1.75f, 2 * Frame))
            .Wait(20 * Frame)
            .Append(scaleTo(aniIcon, size, 10 * Frame))
            .Join(moveTo(aniIcon, MiddleOf(resultNode.weaponIconNode), 10 * Frame));
    }

    private void SendSpare(EquipmentStarMaterialNode slot, Vector2 gathering)
    {
        // The copy is made first because it takes the piece from the slot, which the next line
        // reloads with null.
        var icon = IconOver(slot, slot.equipmentInstance);
        slot.reload(null);
        UIAction.createSequence(icon)
            .Append(scaleTo(icon, icon.Scale * 1.3f, 20 * Frame))
            .Join(moveTo(icon, gathering, 20 * Frame))
            .Append(moveTo(icon, MeetingPoint, 5 * Frame))
            .Call(UIAction.removeCallBack(icon));
    }
}
