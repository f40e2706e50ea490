namespace Game.Core;

/// <summary>A rectangle that may be rotated, with a test for overlaps. Boxes that only touch do not overlap.</summary>
public sealed class OBB
{
    private readonly float[] centerPoint = new float[2];
    private float halfWidth;
    private float halfHeight;
    private float[] axisX = [1, 0];
    private float[] axisY = [0, 1];
    private float rotation;
    private float scaleX = 1;
    private float scaleY = 1;
    private float offsetAxisPointDistance;

    public void start(float bornCenterX, float bornCenterY, float halfWidth, float halfHeight)
    {
        this.halfWidth = halfWidth;
        this.halfHeight = halfHeight;
        (centerPoint[0], centerPoint[1]) = (bornCenterX, bornCenterY);
        offsetAxisPointDistance = 0;
        setScale(1, 1);
        setRotation(0);
    }

    public bool isCollision(OBB obb)
    {
        // Two boxes are apart exactly if one of their four sides has the other box wholly beyond it.
        float[] way = [getCenterX() - obb.getCenterX(), getCenterY() - obb.getCenterY()];
        return !IsApart(axisX) && !IsApart(axisY) && !IsApart(obb.axisX) && !IsApart(obb.axisY);

        bool IsApart(float[] axis) => dot(way, axis) >= getProjectionRadius(axis) + obb.getProjectionRadius(axis);
    }

    /// <summary>How far the box reaches from its centre along an axis.</summary>
    public float getProjectionRadius(float[] axis) =>
        dot(axis, axisX) * getHalfWidth() + dot(axis, axisY) * getHalfHeight();

    public float dot(float[] axisA, float[] axisB) => MathF.Abs(axisA[0] * axisB[0] + axisA[1] * axisB[1]);

    /// <param name="rotation">In radians.</param>
    public OBB setRotation(float rotation)
    {
        this.rotation = rotation;
        var (sin, cos) = MathF.SinCos(rotation);
        axisX = [cos, sin];
        axisY = [-sin, cos];
        return setCenter(getCenterX(), getCenterY());
    }

    public OBB setCenter(float x, float y)
    {
        centerPoint[0] = x + offsetAxisPointDistance * axisX[0];
        centerPoint[1] = y + offsetAxisPointDistance * axisX[1];
        return this;
    }

    public OBB setScale(float scaleX, float scaleY)
    {
        this.scaleX = scaleX;
        this.scaleY = scaleY;
        return this;
    }

    public float getRotation() => rotation;

    public float getCenterX() => centerPoint[0];

    public float getCenterY() => centerPoint[1];

    public float getHalfWidth() => halfWidth * scaleX;

    public float getHalfHeight() => halfHeight * scaleY;
}
