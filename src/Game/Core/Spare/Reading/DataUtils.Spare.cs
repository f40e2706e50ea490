namespace Game.Core;

partial class DataUtils
{
    public void battleFinishPrepare()
    {
        Log.Info($"finishPreparePlist._plistData{_plistData.Count}");
        _plistData.Clear();
    }

    public List<object?>? getListData(string name) => ObjectConvert.toList(getPlistData(name));

    public static Type? getType(string name) => Instance.getTypeByName(name);

    /// <summary>Created with the constructor that takes these arguments.</summary>
    public T? getActivator<T>(Type t, IReadOnlyList<Type>? pts, object?[] os) where T : class => Activator.CreateInstance(t, os) as T;

    public T? getSkillActivator<T>(Type t, Dictionary<string, object?> parameters) where T : class =>
        getActivator<T>(t, null, [parameters]);

    public void contactClear()
    {
        Log.Info($"contactClear.beginContacts{_beginContacts.Count}");
        Log.Info($"contactClear.presolveContacts{_presolveContacts.Count}");
        Log.Info($"contactClear.endContacts{_endContacts.Count}");
        _beginContacts.Clear();
        _presolveContacts.Clear();
        _endContacts.Clear();
    }

    private const int SkeletonCorners = 4;

    public Vector2[] popContactPoint2D() => popArray(_contactPoint2DStack, ContactPoints);

    public void pushContactPoint2D(Vector2[] list, bool recycle = true) => pushArray(_contactPoint2DStack, list, recycle);

    public float[] popSkeletonVerts() => popArray(_skeletonVertsStack, SkeletonVerts);

    public void pushSkeletonVerts(float[] list, bool recycle = true) => pushArray(_skeletonVertsStack, list, recycle);

    public Vector2[] popSkeletonVertors() => popArray(_skeletonVectorsStack, SkeletonCorners);

    public void pushSkeletonVertors(Vector2[] list, bool recycle = true) => pushArray(_skeletonVectorsStack, list, recycle);

    private static T[] popArray<T>(Stack<T[]> stack, int count) => stack.TryPop(out var array) ? array : new T[count];

    private static void pushArray<T>(Stack<T[]> stack, T[] array, bool recycle)
    {
        if (recycle)
            Array.Clear(array);
        stack.Push(array);
    }
}
