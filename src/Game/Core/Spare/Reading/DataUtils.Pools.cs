using Engine.Collision;

namespace Game.Core;

/// <summary>
/// Pools of lists and arrays. Push back what was popped; it is emptied unless <c>recycle</c> is false. An array keeps its
/// length.
/// </summary>
partial class DataUtils
{
    private const int Prepared = 20;
    private const int ContactPoints = 4;
    private const int SkeletonVerts = 8;

    private readonly Stack<ExtendList<Skill>> _skillStack = new();
    private readonly Stack<ExtendList<Collider>> _colliderStack = new();
    private readonly Stack<Vector2[]> _contactPoint2DStack = new();
    private readonly Stack<float[]> _skeletonVertsStack = new();
    private readonly Stack<Vector2[]> _skeletonVectorsStack = new();
    private readonly Stack<ExtendList<SkeletonPartGroup>> _saPartGroupStack = new();
    private readonly Stack<ExtendList<SkeletonPartFixture>> _saPartFixtureStack = new();
    private readonly Stack<ExtendList<INode>> _inodeStack = new();

    /// <summary>Fills the pools before the first frame needs them.</summary>
    public void battlePrepare()
    {
        for (var i = 0; i < Prepared; i++)
        {
            _skillStack.Push([]);
            _colliderStack.Push([]);
            _contactPoint2DStack.Push(new Vector2[ContactPoints]);
            _skeletonVertsStack.Push(new float[SkeletonVerts]);
            _saPartGroupStack.Push([]);
            _saPartFixtureStack.Push([]);
            _inodeStack.Push([]);
        }
    }

    public ExtendList<Skill> popSkill() => popExtendList(_skillStack);

    public void pushSkill(ExtendList<Skill> list, bool recycle = true) => pushExtendList(_skillStack, list, recycle);

    public ExtendList<Collider> popCollider2D() => popExtendList(_colliderStack);

    public void pushCollider2D(ExtendList<Collider> list, bool recycle = true) => pushExtendList(_colliderStack, list, recycle);

    public ExtendList<SkeletonPartGroup> popSaPartGroup() => popExtendList(_saPartGroupStack);

    public void pushSaPartGroup(ExtendList<SkeletonPartGroup> list, bool recycle = true) =>
        pushExtendList(_saPartGroupStack, list, recycle);

    public ExtendList<SkeletonPartFixture> popSaPartFixture() => popExtendList(_saPartFixtureStack);

    public void pushSaPartFixture(ExtendList<SkeletonPartFixture> list, bool recycle = true) =>
        pushExtendList(_saPartFixtureStack, list, recycle);

    public ExtendList<INode> popINode() => popExtendList(_inodeStack);

    public void pushINode(ExtendList<INode> list, bool recycle = true) => pushExtendList(_inodeStack, list, recycle);

    /// <summary>Always a new one.</summary>
    public Dictionary<string, object?> popDict() => [];

    public void pushDict(Dictionary<string, object?>? list, bool recycle = true) { }

    private static ExtendList<T> popExtendList<T>(Stack<ExtendList<T>> stack) => stack.TryPop(out var list) ? list : [];

    private static void pushExtendList<T>(Stack<ExtendList<T>> stack, ExtendList<T> list, bool recycle)
    {
        if (recycle)
            list.Recycle();
        stack.Push(list);
    }

    public void ClearPools()
    {
        _skillStack.Clear();
        _colliderStack.Clear();
        _contactPoint2DStack.Clear();
        _skeletonVertsStack.Clear();
        _skeletonVectorsStack.Clear();
        _saPartGroupStack.Clear();
        _saPartFixtureStack.Clear();
        _inodeStack.Clear();
    }
}
