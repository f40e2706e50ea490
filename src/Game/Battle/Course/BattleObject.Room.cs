using Engine.Collision;

namespace Game.Battle;

/// <summary>The battle's room and walls, and the circles that are drawn on its ground.</summary>
public sealed partial class BattleObject
{
    private const float WallMargin = 0.1f;
    private const string Circle = "ui://EducationOtherUI/RangeCircle";

    /// <summary>The room. Like the edge and the paths it exists from the first battle on.</summary>
    public Room? room { get; private set; }

    public Edge edge { get; private set; } = null!;

    /// <summary>The area in which foes may walk.</summary>
    public CCNode? astarNode { get; private set; }

    /// <summary>Creates the circle that marks the area of a coming strike.</summary>
    public CCSprite getWarningCircleBg(
        INode parentNode, float radius, Vector2 xy, string zLayer = SortingLayer.Ground, int zOrder = 1000) =>
        AddCircle(parentNode, radius / 4, xy, zLayer, zOrder);

    /// <summary>Creates the circle that grows until the strike comes.</summary>
    public CCSprite getWarningCircleBar(
        INode parentNode, float radius, Vector2 xy, string zLayer = SortingLayer.Ground, int zOrder = 1000) =>
        AddCircle(parentNode, radius / 4, xy, zLayer, zOrder);

    private static CCSprite AddCircle(INode parentNode, float scale, Vector2 xy, string zLayer, int zOrder)
    {
        var circle = CCSprite.sprite(Circle);
        parentNode.addChild(circle);
        circle.xy = xy;
        circle.zLayer = zLayer;
        circle.zOrder = zOrder;
        circle.scale = scale;
        return circle;
    }

    private void startRoom()
    {
        edge = (Edge)unitMgr.createEdge();
        room = (Room)unitMgr.createRoom();
        room.roomNode!.bgPrepareEvent += bgPrepareEvent;
        room.roomNode.bgOverEvent += bgOverEvent;
    }

    private void stopRoom()
    {
        if (room == null)
            return;

        room.roomNode!.bgPrepareEvent -= bgPrepareEvent;
        room.roomNode.bgOverEvent -= bgOverEvent;
        unitMgr.deleteUnits(UnitGroup.Room);
        room = null;
        unitMgr.deleteUnits(UnitGroup.Edge);
        edge = null!;
    }

    private void startAStar()
    {
        astarNode = CCNode.node();
        battleScene.addChild(astarNode);
        astarNode.xy = battleScene.container.xy;
        var field = edge.moveRect;
        PathAgent.WalkableArea = field with { Y = field.Y + WallMargin, Height = field.Height - WallMargin * 2 };
    }

    private void stopAStar()
    {
        astarNode?.removeFromParent();
        astarNode = null;
        PathAgent.WalkableArea = null;
    }
}
