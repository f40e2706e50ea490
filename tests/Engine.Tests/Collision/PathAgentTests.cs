/*
 * Moves path agents through simulated frames and checks where they end up. Agent builds a walker
 * with a body, a speed of 2, a radius of 0.4 and a goal object; Frames then runs the game, and the
 * tests read Transform.Position. The expected places follow from speed times time, or from how
 * much room two radii need.
 */
using System.Numerics;
using Engine.Collision;

namespace Engine.Tests.Collision;

public sealed class PathAgentTests : EngineTest
{
    [Fact]
    public void An_agent_walks_at_its_speed_and_stops_near_its_goal()
    {
        var agent = Agent(0, 0, goalX: 10);
        Frames(60);
        // Speed 2 gives 2 units in 60 frames, so 60 frames are one second.
        Assert.Equal(new Vector2(2, 0), agent.Transform.Position, Near);

        agent.CanMove = false;
        Frames(60);
        Assert.Equal(new Vector2(2, 0), agent.Transform.Position, Near);

        agent.CanMove = true;
        Frames(600);
        // In 600 frames it could walk 20 units, but only 8 are left: it has stopped about 0.2
        // short of the goal.
        Assert.InRange(agent.Transform.Position.X, 9.75f, 9.85f);
    }

    [Fact]
    public void Agents_with_one_goal_don_t_stand_inside_each_other()
    {
        // Even ones start at x = 0, odd ones at 12, with the goal midway. The small steps in y
        // keep any two from starting on the same spot.
        var agents = Enumerable.Range(0, 8).Select(i => Agent(i % 2 * 12, i * 0.01f, goalX: 6)).ToList();

        Frames(1200);

        // Skip(i + 1) takes each pair once. Two radii make 0.8, so 0.7 allows a slight overlap.
        foreach (var (a, b) in agents.SelectMany((a, i) => agents.Skip(i + 1).Select(b => (a, b))))
            Assert.InRange(Vector2.Distance(a.Transform.Position, b.Transform.Position), 0.7f, 5);
        var before = agents.ConvertAll(agent => agent.Transform.Position);
        Frames(30);
        Assert.All(agents.Zip(before), pair => Assert.InRange(Vector2.Distance(pair.First.Transform.Position, pair.Second), 0, 0.05f));
    }

    [Fact]
    public void Agents_on_one_spot_slide_apart_no_faster_than_they_walk()
    {
        var a = Agent(5, 0, goalX: 5);
        var b = Agent(5, 0, goalX: 5);
        for (var i = 0; i < 60; i++)
        {
            var before = a.Transform.Position;
            Frames(1);
            // The longest way in one step is speed 2 times the step; 1e-5 covers rounding.
            Assert.InRange(Vector2.Distance(before, a.Transform.Position), 0, 2 * Time.FixedStep + 1e-5f);
        }

        Assert.InRange(Vector2.Distance(a.Transform.Position, b.Transform.Position), 0.75f, 1);
    }

    [Fact]
    public void Who_stands_makes_room_for_whoever_comes_to_stand_inside_him()
    {
        var other = Agent(5, 0, goalX: 5);
        other.CanMove = false;
        var standing = Agent(5.1f, 0, goalX: 5.1f);
        standing.MaxSpeed = 0;
        Frames(60);
        Assert.Equal(new Vector2(5.1f, 0), standing.Transform.Position, Near);

        // Overlap alone did not move him, since he stood still for 60 frames only 0.1 from the
        // other.
        standing.MakesRoom = true;
        Frames(120);

        Assert.InRange(standing.Transform.Position.X, 5.7f, 6.01f);
        Assert.Equal(new Vector2(5, 0), other.Transform.Position, Near);
    }

    [Fact]
    public void Nobody_leaves_the_ground_but_one_may_come_in()
    {
        PathAgent.WalkableArea = new Rect(1.25f, -2.9f, 34, 5.8f);
        var inside = Agent(5, 0, goalX: 5, goalY: 20);
        var arriving = Agent(-1, 0, goalX: 5);
        Frames(120);
        Assert.Equal(2.9f, inside.Transform.Position.Y, 1e-4f);
        // From -1 he walks 4 units in two seconds, across the edge at 1.25, and isn't set onto it.
        Assert.Equal(3, arriving.Transform.Position.X, 0.1f);

        inside.Move(new(-100, -1));
        // Each axis is limited for itself: x stops at 1.25, while y still goes from 2.9 to 1.9.
        Assert.Equal(new Vector2(1.25f, 1.9f), inside.Transform.Position, Near);
    }

    private static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.01f;

    private static PathAgent Agent(float x, float y, float goalX, float goalY = 0)
    {
        var foe = Object("foe", x, y);
        foe.Add<Body>();
        var agent = foe.Add<PathAgent>();
        (agent.MaxSpeed, agent.Radius, agent.Destination) = (2, 0.4f, Object("goal", goalX, goalY));
        return agent;
    }
}
