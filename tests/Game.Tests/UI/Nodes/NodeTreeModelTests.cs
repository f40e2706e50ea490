/*
 * Runs random changes on real nodes and on Plain, a simple model of the same tree, and compares
 * the two after each change. ChangeSomething picks nodes from the list of all living ones, applies
 * a change to both sides and returns a label for the failure message. Check then walks each root's
 * tree along the prev and next links of its nodes. The list must hold exactly the nodes still in
 * use, roots and children alike, because the recycler hands out returned nodes again.
 */
namespace Game.Tests.UI;

/// <summary>A tree of nodes goes through everything that a battle does to it, beside a plain tree that follows the same rules.</summary>
public sealed class NodeTreeModelTests : GameTest
{
    private const int MostNodes = 40;

    /// <summary>
    /// The fixed seed repeats the same series of changes, so a failure after a given change can be
    /// reproduced.
    /// </summary>
    private readonly Random random = new(20);
    private readonly List<Plain> all = [];

    public NodeTreeModelTests()
    {
        // The builder gives each node a renderer, which Check needs to compare what is seen.
        new SceneObject("Recycler").Add<Recycler>().AddBin("Node", made => made.Add<CCNode>().render = made.Add<SpriteRenderer>());
    }

    [Fact]
    public void A_tree_stays_what_it_should_be_through_100000_changes()
    {
        all.Add(new Plain(CCNode.node()));
        for (var change = 0; change < 100_000; change++)
        {
            var what = ChangeSomething();
            foreach (var plain in all)
            {
                // Roots are enough here, since Walk reaches all below them.
                if (plain.Parent == null)
                    Check(plain, $"after change {change}, {what}");
            }
        }

        Assert.Equal(0, Log.ErrorCount);
    }

    private string ChangeSomething()
    {
        var one = all[random.Next(all.Count)];
        var other = all[random.Next(all.Count)];
        // A value whose guard fails goes on to the next case that fits: 0 to 2 with 40 nodes may
        // still join two trees. If none fits, nothing changes and the last label is returned.
        // Adding has 3 chances in 14 and removeFromParent 1 in 42, so the forest tends to grow
        // towards its limit.
        switch (random.Next(14))
        {
            case < 3 when all.Count < MostNodes:
                var made = new Plain(CCNode.node());
                all.Add(made);
                one.Add(made, random.Next(-2, 3));
                return "a new node";
            // IsWithin also holds for the node itself, so this guard rules out both rings and a
            // node inside itself.
            case < 5 when one.Parent == null && !other.IsWithin(one):
                other.Add(one, random.Next(-2, 3));
                return "a lost tree finds a parent";
            case 5 when one.Parent != null && !other.IsWithin(one):
                other.Add(one, one.Order);
                return "a node changes its parent";
            case 6:
                one.Leave();
                one.Node.removeFromParentAndCleanup(false);
                // An active object means that the node lives on as a root of its own. Otherwise it
                // has gone back, and the model must drop it with all below it.
                if (one.Node.Owner.Active)
                    return "a node is detached";

                foreach (var child in one.Children.ToArray())
                    Forget(child);
                all.Remove(one);
                break;
            case 7 when random.Next(3) == 0:
                one.Node.removeFromParent();
                Forget(one);
                break;
            case 8:
                one.SetOrder(random.Next(-2, 3));
                return "another z order";
            case 9:
                one.Node.visible = one.Visible = random.Next(2) == 0;
                return "visibility";
            case 10:
                // Quarters are exact as floats, so short products of them bring no rounding into
                // the comparison.
                one.SetAlpha(random.Next(1, 5) / 4f);
                return "opacity";
            case 11:
                // The alpha of 0.3 must not show up anywhere, as setting a colour keeps the node's
                // own opacity.
                one.SetColor(new Color(random.Next(1, 5) / 4f, 1, random.Next(1, 5) / 4f, 0.3f));
                return "colour";
            case 12:
                one.Node.cascadeOpacityEnabled = one.Fades = random.Next(2) == 0;
                one.FadeIfNeeded();
                return "fading what it holds";
            case 13:
                one.Node.cascadeColorEnabled = one.Tints = random.Next(2) == 0;
                one.TintIfNeeded();
                return "tinting what it holds";
        }

        // The next change picks from this list, so it must not stay empty.
        if (all.Count == 0)
            all.Add(new Plain(CCNode.node()));
        return "a node is gone";
    }

    /// <summary>
    /// Drops the whole branch, since its nodes may be handed out again and would otherwise stand in
    /// the list twice. It goes over a copy because each child takes itself out of Children.
    /// </summary>
    private void Forget(Plain gone)
    {
        gone.Leave();
        foreach (var child in gone.Children.ToArray())
            Forget(child);
        all.Remove(gone);
    }

    private static void Check(Plain root, string when)
    {
        INode? at = root.Node;
        INode? before = null;
        Walk(root, true);
        if (at != null)
            Assert.Fail($"{when}: the chain goes on after the tree");

        // Visits the tree depth first and moves "at" one link per node, so both must run out
        // together. Returns the number of nodes below: a child with two children of its own counts
        // 1 + 2 = 3.
        int Walk(Plain plain, bool shown)
        {
            if (at != plain.Node || at.prev != before)
                Assert.Fail($"{when}: the chain leaves its order");

            // A node is seen only if it and all above it are visible.
            shown &= plain.Visible;
            if (!plain.Node.childrenArray.SequenceEqual(plain.Children.Select(child => child.Node)))
                Assert.Fail($"{when}: other children");
            if (plain.Node.displayColor != plain.Shown || plain.Node.color != plain.Own)
                Assert.Fail($"{when}: {plain.Node.displayColor} instead of {plain.Shown}");
            // What has lost its parent is refreshed when it finds the next one.
            if (plain.HasStoodAlone || plain.Node.render!.Enabled == shown)
                before = at;
            else
                Assert.Fail($"{when}: a node should be {(shown ? "seen" : "hidden")}");

            at = at.next;
            var count = plain.Chain.Sum(child => 1 + Walk(child, shown));
            if (plain.Node.childrenCount != count)
                Assert.Fail($"{when}: {plain.Node.childrenCount} nodes below instead of {count}");
            return count;
        }
    }

    private sealed class Plain(CCNode node)
    {
        public readonly CCNode Node = node;
        public readonly List<Plain> Children = [];

        /// <summary>The same children in the order in which the chain visits them.</summary>
        public readonly List<Plain> Chain = [];

        public Plain? Parent;
        public int Order = node.zOrder;
        public bool Visible = true, Fades = node.cascadeOpacityEnabled, Tints = node.cascadeColorEnabled;
        public Color Own = node.color, Shown = node.displayColor;
        /// <summary>
        /// Set on leaving a parent and cleared by Add. While it is set, Check doesn't compare the
        /// renderers of this node and those below it.
        /// </summary>
        private bool lost;

        public bool HasStoodAlone => lost || Parent is { HasStoodAlone: true };

        public bool IsWithin(Plain other) => this == other || Parent != null && Parent.IsWithin(other);

        public void Add(Plain child, int order)
        {
            Node.addChild(child.Node, order);
            // Leaving comes first: it clears Parent, and it keeps the child from standing twice in
            // the lists if it is added to the same parent again.
            child.Leave();
            child.Order = order;
            child.Parent = this;
            child.lost = false;
            Link(child);
            // Goes behind the last brother whose order isn't higher, or to the front if there is
            // none.
            Children.Insert(Children.FindLastIndex(brother => brother.Order <= order) + 1, child);
        }

        public void Leave()
        {
            lost = true;
            Parent?.Children.Remove(this);
            Parent?.Chain.Remove(this);
            Parent = null;
        }

        public void SetOrder(int order)
        {
            Node.zOrder = order;
            // The same order keeps the place in the chain, even where linking anew would move it.
            if (Order == order)
                return;

            Order = order;
            // Only Chain follows a new order. Children keeps its sequence and may therefore be
            // unsorted afterwards.
            Parent?.Chain.Remove(this);
            Parent?.Link(this);
        }

        public void SetAlpha(float alpha)
        {
            Node.alpha = alpha;
            // Compared with the shown opacity, not with the own one: at own 0.5 and shown 0.25,
            // setting 0.25 changes nothing.
            if (Shown.A == alpha)
                return;

            (Own, Shown) = (Own.WithAlpha(alpha), Shown.WithAlpha(alpha));
            FadeIfNeeded();
        }

        public void SetColor(Color color)
        {
            Node.color = color;
            // The shown opacity falls back to the own one here, without the parent's share, until
            // the next fade.
            Own = Shown = color.WithAlpha(Own.A);
            TintIfNeeded();
        }

        public void FadeIfNeeded()
        {
            // Switching the flag off leaves the shown value as it was. The parent has a share only
            // if it fades too.
            if (Fades)
                Fade(Parent is { Fades: true } ? Parent.Shown.A : 1);
        }

        public void TintIfNeeded()
        {
            if (Tints)
                Tint(Parent is { Tints: true } ? Parent.Shown : Color.White);
        }

        private void Link(Plain child)
        {
            // Stops at the first brother of a higher order, unlike the insertion in Add. With
            // orders 2 and 1 in Children, a new child of order 1 comes last there but first in
            // Chain.
            var before = Children.TakeWhile(brother => brother == child || brother.Order <= child.Order)
                .LastOrDefault(brother => brother != child);
            Chain.Insert(before == null ? 0 : Chain.IndexOf(before) + 1, child);
        }

        private void Fade(float by)
        {
            Shown = Shown.WithAlpha(Own.A * by);
            // The children's own flags aren't asked. With 0.5 at each of three levels, the shown
            // values are 0.5, 0.25 and 0.125.
            Children.ForEach(child => child.Fade(Shown.A));
        }

        private void Tint(Color by)
        {
            // Only the colour is multiplied; the opacity is left to Fade.
            Shown = (Own * by).WithAlpha(Shown.A);
            Children.ForEach(child => child.Tint(Shown));
        }
    }
}
