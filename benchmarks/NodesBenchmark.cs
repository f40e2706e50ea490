/*
 * Measures the scene tree apart from any real battle. Run resets the loop, registers how nodes are
 * made, builds a tree of layers, units and parts, and lets one frame pass before it measures. The
 * five update passes are set against plain virtual calls on as many objects, which shows the price
 * of the tree itself. Moving, fading, and adding and removing nodes are then timed on the same
 * tree, with the units that BuildBattle has collected.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Scenes;
using Game.UI;

namespace Benchmarks;

/// <summary>What the tree of nodes costs a crowded battle in each frame. Beside it, the same number of bare calls.</summary>
public sealed class NodesBenchmark : IBenchmark
{
    private const int Layers = 10;
    private const int UnitsPerLayer = 40;
    private const int PartsPerUnit = 4;

    private readonly List<CCNode> units = [];

    public string Name => "nodes";

    public void Run(Action<string, double> report)
    {
        GameLoop.Reset();
        // Registered before the first node is made; each object of this bin gets a node together
        // with the sprite renderer that it draws with.
        new SceneObject("Recycler").Add<Recycler>().AddBin("Node", made => made.Add<CCNode>().render = made.Add<SpriteRenderer>());
        var scene = BuildBattle();
        var count = scene.childrenCount;
        GameLoop.Frame(Time.FixedStep);
        report("nodes", count);

        Measure.Of(() => RunPasses(scene)).Report("all passes of a frame", report);
        var bare = Enumerable.Range(0, count).Select(_ => new Bare()).ToArray();
        Measure.Of(() => RunPasses(bare)).Report("as many bare virtual calls", report);

        var step = 0;
        Measure.Of(() =>
        {
            // Counts on from run to run, so x differs from that of the run before and no
            // assignment repeats the position already held. Only the setters are timed here, as no
            // pass runs in between.
            step++;
            foreach (var unit in units)
                unit.xy = new Vector2(step % 30, step % 5);
        }).Report($"move {units.Count} units", report);
        Measure.Of(() =>
        {
            foreach (var unit in units)
                unit.alpha = unit.alpha < 1 ? 1 : 0.5f;
        }).Report($"fade {units.Count} units", report);
        Measure.Of(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                var bullet = CCNode.node();
                units[0].parent!.addChild(bullet);
                // Removed at once, so each run leaves the tree as it found it and later runs don't
                // measure a larger one.
                bullet.removeFromParent();
            }
        }).Report("100 nodes come and go", report);
        GameLoop.Reset();
    }

    /// <summary>
    /// Makes 2011 nodes: the scene, 10 layers, 400 units and 1600 parts. The units are also kept in
    /// the field, for the steps that change them directly.
    /// </summary>
    private CCNode BuildBattle()
    {
        var scene = CCNode.node();
        scene.zLayer = "Unit";
        for (var z = 0; z < Layers; z++)
        {
            var layer = CCNode.node();
            scene.addChild(layer, z);
            for (var i = 0; i < UnitsPerLayer; i++)
            {
                var unit = CCNode.node();
                unit.cascadeOpacityEnabled = true;
                layer.addChild(unit);
                units.Add(unit);
                for (var part = 0; part < PartsPerUnit; part++)
                    unit.addChild(CCNode.node(), part);
            }
        }

        return scene;
    }

    /// <summary>
    /// Follows the next links from the scene to the end of the chain, once for each kind of update.
    /// The loops stay apart because every node finishes one pass before any begins the next.
    /// </summary>
    private static void RunPasses(INode scene)
    {
        for (var node = scene; node != null; node = node.next)
            node.iterateFixedUpdate(Time.FixedStep);
        for (var node = scene; node != null; node = node.next)
            node.iterateBeginUpdate(Time.FixedStep);
        for (var node = scene; node != null; node = node.next)
            node.iterateUpdate(Time.FixedStep);
        for (var node = scene; node != null; node = node.next)
            node.iterateMidUpdate(Time.FixedStep);
        for (var node = scene; node != null; node = node.next)
            node.iterateActualUpdate(Time.FixedStep);
    }

    private static void RunPasses(Bare[] all)
    {
        // Five passes, to match the five loops over the nodes.
        for (var pass = 0; pass < 5; pass++)
        {
            foreach (var one in all)
                one.Update(Time.FixedStep);
        }
    }

    private class Bare
    {
        /// <summary>
        /// Empty and virtual on purpose: what remains to be timed is the loop and the call.
        /// </summary>
        public virtual void Update(float dt) { }
    }
}
