using System.Numerics;
using Engine.Tweens;
using Engine.UI;
using Game.App;
using Game.Core;
using Game.Meta.Rewards;
using Game.Screens;
using Game.UI;

namespace EducationUI;

/// <summary>What the player gains bursts out of its place and flies to where it is kept.</summary>
// TODO: main screen - what arrives by mail, chests
public partial class EducationNode
{
    private const int OnTop = 100;
    private const float FlyTime = 8 / 15f;
    private const float DropScale = 0.7f;
    private const float DropSpread = 90;

    /// <summary>The counter or the button of a resource; none for what has no place.</summary>
    public UIObject? getResourceTargetGObj(int resourceType) => resourceType switch
    {
        Resource.Gold or Resource.BattleGold => curTopNode.resourceNode1.iconNode,
        Resource.Gem => curTopNode.resourceNode2.iconNode,
        Resource.Honor => curTopNode.resourceNode3.iconNode,
        Resource.Contribution or Resource.InternalForce => uiNode.tabNode.tabBtn2,
        Resource.Iron => uiNode.tabNode.tabBtn5,
        _ => null,
    };

    /// <param name="startPos">On this screen.</param>
    public void runBattleGoldCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) =>
        Drop(Resource.Gold, startPos, isBoss, targetNode, count);

    public void runBattleBattleGoldCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) =>
        Drop(Resource.BattleGold, startPos, isBoss, targetNode, count);

    public void runBattleHonorCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) =>
        Drop(Resource.Honor, startPos, isBoss, targetNode, count);

    public void runBattleInternalForceCollectAnimation(Vector2 startPos, bool isBoss, UIObject? targetNode = null, int count = 3) =>
        Drop(Resource.InternalForce, startPos, isBoss, targetNode, count);

    /// <summary>The more there is, the more pieces fly. With the first of them the counter shows the new amount.</summary>
    public void runResourceCollectAnimation(UIObject startObj, int resourceType, double resourceCount, Action? callBack = null)
    {
        if (resourceCount <= 0 || getResourceTargetGObj(resourceType) is not { } target)
        {
            Arrive();
            return;
        }

        var pieces = (int)Math.Clamp(12 * Math.Log(resourceCount) - 50, 5, 100);
        var radius = pieces * 2.5f + 100;
        var from = MiddleOf(startObj);
        for (var i = 0; i < pieces; i++)
        {
            playItemFlyToPos(
                Resource.getResourceIcon(resourceType), from, Around(from, radius, radius * 2), MiddleOf(target), i * 0.5f / pieces,
                callBack: i == 0 ? Arrive : null);
        }

        void Arrive()
        {
            callBack?.Invoke();
            mainData.clearTempResource(resourceType);
        }
    }

    /// <summary>One piece: it jumps out to a place nearby, and from there to its target. All places are those of the whole screen.</summary>
    public void playItemFlyToPos(
        string url, Vector2 bornPos, Vector2 startPos, Vector2 targetPos, float startDelay = 0, float flyTime = FlyTime,
        float startTime = FlyTime, Action? callBack = null, float scale = 1)
    {
        if (popGObject<UnitItemNode>(GObjectStack.UnitItemNodeId) is not { } piece)
        {
            callBack?.Invoke();
            return;
        }

        piece.iconNode.Url = url;
        piece.SortingOrder = OnTop;
        piece.Touchable = false;
        piece.Scale = new Vector2(scale);
        piece.Position = bornPos;
        UIRoot.Instance.AddChild(piece);
        UIAction.createSequence(piece)
            .Wait(startDelay)
            .Append(UITweenConvert.moveTo(piece, startPos, startTime).WithEase(Ease.OutQuart))
            .Append(UITweenConvert.moveTo(piece, targetPos, flyTime).WithEase(Ease.InQuart))
            .Call(() =>
            {
                piece.Scale = Vector2.One;
                pushGObject(piece, GObjectStack.UnitItemNodeId);
                callBack?.Invoke();
            });
    }

    private static Vector2 MiddleOf(UIObject shown) => shown.ToRoot(shown.Size / 2);

    private static Vector2 Around(Vector2 middle, float nearest, float farthest) =>
        middle + FloatConvert.toV2(FloatConvert.toCCRandom01(MathF.Tau)) * (nearest + FloatConvert.toCCRandom01(farthest - nearest));

    /// <summary>A boss leaves more than others, one burst after the other.</summary>
    private void Drop(int resourceType, Vector2 startPos, bool isBoss, UIObject? targetNode, int count)
    {
        if (PowerSavingManager.PowerSaveMode || (targetNode ?? getResourceTargetGObj(resourceType)) is not { } target)
            return;

        var (from, to) = (ToRoot(startPos), MiddleOf(target));
        Burst(count, 0);
        for (var i = 1; isBoss && i <= 4; i++)
            Burst(5, i * 0.1f);

        void Burst(int pieces, float delay)
        {
            for (var i = 0; i < pieces; i++)
            {
                playItemFlyToPos(
                    Resource.getResourceIcon(resourceType), from, Around(from, DropSpread / 2, DropSpread), to, delay + i * 0.04f,
                    startTime: FlyTime / 2, scale: DropScale);
            }
        }
    }
}
