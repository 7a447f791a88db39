/*
 * Numbers the tricks; the values serve as PlayWith row ids.
 */
namespace Fernhoof.Care;

public enum ePlayWithId
{
    None = 0,
    Acceleration = 1,
    Jump = 2,
    BackStep = 3,
    Pose1 = 4,
    Twist = 5,
    Pose2 = 6,
}
