/*
 * Shows a falling stone that startStone places at random and sets going, and shakes the background
 * when its animation reports the hit. start must come first, as it creates the figure.
 */
namespace Game.Battle;

/// <summary>A stone that falls from the sky, near or far away. Where it hits the ground, the background shakes.</summary>
public sealed class RoomStoneObject : RoomEffectObject
{
    protected override string Animation => "ammo3";

    public override void start()
    {
        sa = RoomSceneObject.addFigure("eft_ammo_18", sceneObject.sceneNode!, SortingLayer.MiddleGroundEffect, 10, Vector2.Zero);
        sa.state.EventReached += (_, _, news) =>
        {
            if (news.Name == "event.atk.trigger")
                sceneObject.runBgShakeAction();
        };
        // Nothing falls until startStone is called.
        status = RoomEffectStatus.None;
    }

    public void startStone()
    {
        var field = sceneObject.battleObject.edge.moveRect;
        // Decides layer, size and depth together: a near stone can reach scale 0.8, a far one 0.6,
        // and the far one starts from a y that is 1.2 lower.
        var isNear = RandomSync.CCRANDOM_MINUS1_1 >= 0;
        sa.zLayer = isNear ? SortingLayer.MiddleGroundEffect : SortingLayer.BackgroundEffect;
        sa.scale = 0.3f + FloatConvert.toCCRandom01(isNear ? 0.5f : 0.3f);
        var x = field.X + FloatConvert.toCCRandom01(field.Width);
        var y = field.FarY + (isNear ? 0.2f : -1) - FloatConvert.toCCRandom01(0.5f);
        sa.xy = new Vector2(x, y);
        status = RoomEffectStatus.Stay;
    }
}
