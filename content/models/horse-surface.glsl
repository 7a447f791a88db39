// The horse's paint. The content build adds the regions of horse-anatomy.json where it says so below.
// Here x is forward, y up and z to the horse's right, as in that file.

float cone(vec3 p, vec3 a, vec3 b, float ra, float rb, float flatness) {
    vec3 axis = b - a, q = p - a;
    axis.z /= flatness;
    q.z /= flatness;
    float t = clamp(dot(q, axis) / max(dot(axis, axis), 1e-9), 0.0, 1.0);
    return length(q - t * axis) - mix(ra, rb, t);
}

//REGIONS
vec3 hash(vec3 cell) {
    cell = fract(cell * vec3(0.1031, 0.1030, 0.0973));
    cell += dot(cell, cell.yxz + 33.33);
    return fract((cell.xxy + cell.yxx) * cell.zyx);
}

// Distance to the nearest of one random dot in each cell; exact up to half a cell, which is all that dapples need.
float dots(vec3 p, int cells) {
    vec3 low = floor(p - 0.5);
    float nearest = 9.0;
    for (int i = 0; i < cells; i++) {
        vec3 cell = low + vec3(i & 1, (i >> 1) & 1, i >> 2);
        vec3 d = cell + hash(cell + 50.0) - p;
        nearest = min(nearest, dot(d, d));
    }
    return sqrt(nearest);
}

// A smooth wave that is cheaper than a sine.
float wave(float x) {
    x = abs(fract(x * 0.159155) - 0.5) * 4.0 - 1.0;
    return x * (1.5 - 0.5 * x * x);
}

vec3 pattern(vec3 colour, vec3 p, float wobble, float pintoDistance) {
    vec4 own = paint[P_Pattern];
    if (own.w > 1.5)
        colour = mix(colour, own.rgb, 1.0 - smoothstep(-0.01, 0.01, pintoDistance + 0.05 * wobble));
    else if (own.w > 0.5) {
        float area = smoothstep(0.80, 1.10, p.y) * (1.0 - smoothstep(0.60, 0.90, p.x));
        // The software renderer works out both sides of an if, but leaves a loop when it ends.
        int cells = own.w > 0.5 && own.w < 1.5 ? 8 : 1;
        colour = mix(colour, own.rgb, 0.8 * area * (1.0 - smoothstep(0.30, 0.58, dots(p * 14.0, cells))));
    }
    return colour;
}

vec3 markings(vec3 colour, vec3 p, float wobble) {
    vec4 face = paint[P_FaceMarks], legs = paint[P_LegMarks];
    vec2 side = p.x > 0.0 ? legs.xy : legs.zw;
    float height = p.z < 0.0 ? side.x : side.y;
    float white = 1.0 - smoothstep(-0.008, 0.008, p.y - height + 0.055 * height * wobble);
    if (p.x > 0.9) {
        white = max(white, face.x * region_star(p, wobble));
        white = max(white, face.y * region_stripe(p, wobble));
        white = max(white, face.z * region_blaze(p, wobble));
        white = max(white, face.w * region_snip(p, wobble));
    }
    return mix(colour, paint[P_White].rgb, white);
}

// soft holds the regions with soft edges: belly, points, muzzle, and the distance to the patches of a pinto.
vec3 coat(vec3 p, vec4 soft) {
    float wobble = (wave(23.0 * p.x + 1.3 + 2.0 * wave(17.0 * p.y)) + wave(29.0 * p.y + 0.7 + 2.0 * wave(19.0 * p.z))
        + wave(31.0 * p.z + 2.1 + 2.0 * wave(21.0 * p.x))) / 3.0;
    vec3 colour = mix(paint[P_Base].rgb, paint[P_Belly].rgb, soft.x);
    colour = mix(colour, paint[P_Points].rgb, soft.y);
    colour = mix(colour, paint[P_Muzzle].rgb, soft.z);
    colour = pattern(colour, p, wobble, 0.5 * soft.w - 0.25);
    colour = markings(colour, p, wobble);
    if (p.x > 0.9) {
        colour = mix(colour, paint[P_InnerEar].rgb, 0.85 * region_innerEar(p, wobble));
        colour = mix(colour, vec3(0.10, 0.06, 0.07), max(0.85 * region_nostrils(p, wobble), 0.6 * region_mouth(p, wobble)));
    }
    return mix(colour, paint[P_Hoof].rgb, 1.0 - smoothstep(0.085, 0.091, p.y));
}

vec3 eye(vec3 p, out vec2 finish) {
    p.z = abs(p.z);
    vec3 n = normalize(p - eyeCentre);
    vec3 colour = paint[P_Eye].rgb;
    colour = mix(colour, colour * 1.9 + vec3(0.04, 0.03, 0.02), 0.8 * smoothstep(0.1, -0.55, n.y));
    colour = mix(colour, vec3(0.03, 0.02, 0.03), smoothstep(0.80, 0.90, dot(n, eyeLook)));
    float glint = smoothstep(0.955, 0.975, dot(n, normalize(eyeLook + vec3(0.28, 0.42, 0.0))));
    glint = max(glint, 0.5 * smoothstep(0.982, 0.992, dot(n, normalize(eyeLook - vec3(0.30, 0.35, 0.0)))));
    colour = mix(colour, vec3(1.15), glint);

    // The back of the ball is the eyelid with its lashes; moves that close the eye roll it to the front.
    float back = -dot(n, eyeLook);
    vec3 lid = mix(paint[P_Base].rgb, paint[P_Muzzle].rgb, 0.5);
    lid = mix(lid, paint[P_Muzzle].rgb * 0.4, 1.0 - smoothstep(0.03, 0.07, abs(n.y - 0.25 + 0.5 * (1.0 - back))));
    float closed = smoothstep(0.12, 0.16, back);
    finish = mix(vec2(0.3, 0.5), vec2(0.1, 0.0), closed);
    return mix(colour, lid, closed);
}

float bar(vec2 p, vec2 a, vec2 b) {
    vec2 axis = b - a, q = p - a;
    return length(q - axis * clamp(dot(q, axis) / dot(axis, axis), 0.0, 1.0));
}

// Distance to the strokes of a digit that is 0.6 wide and 1 high, centred on 0.
float digit(int n, vec2 p) {
    // One bit for each stroke: top, upper right, lower right, bottom, lower left, upper left, middle.
    const int strokes[10] = int[10](63, 6, 91, 79, 102, 109, 125, 7, 127, 111);
    int on = strokes[n];
    float x = 0.22, y = 0.42, d = 9.0;
    if (n == 1)
        p.x += x; // its only strokes are the right ones
    if ((on & 1) != 0) d = min(d, bar(p, vec2(-x, y), vec2(x, y)));
    if ((on & 2) != 0) d = min(d, bar(p, vec2(x, 0.0), vec2(x, y)));
    if ((on & 4) != 0) d = min(d, bar(p, vec2(x, -y), vec2(x, 0.0)));
    if ((on & 8) != 0) d = min(d, bar(p, vec2(-x, -y), vec2(x, -y)));
    if ((on & 16) != 0) d = min(d, bar(p, vec2(-x, -y), vec2(-x, 0.0)));
    if ((on & 32) != 0) d = min(d, bar(p, vec2(-x, 0.0), vec2(-x, y)));
    if ((on & 64) != 0) d = min(d, bar(p, vec2(-x, 0.0), vec2(x, 0.0)));
    return d;
}

// The saddle cloth with its border and, on both sides, the runner's number.
vec3 cloth(vec2 uv) {
    const vec2 size = vec2(0.56, 1.28);
    bool right = uv.y > 0.5;
    vec2 p = vec2(uv.x, right ? 1.0 - uv.y : uv.y) * size;
    vec3 colour = paint[P_Cloth].rgb;
    if (p.x < 0.022 || p.x > size.x - 0.022 || p.y < 0.022)
        colour = paint[P_Trim].rgb;

    int number = int(paint[P_Number].w + 0.5);
    if (number > 0) {
        vec2 q = (p - numberPlace.xy * size) / numberPlace.z;
        if (!right)
            q.x = -q.x;
        int shown = number;
        if (number > 9) {
            shown = q.x < 0.0 ? number / 10 : number % 10;
            q.x -= q.x < 0.0 ? -0.36 : 0.36;
        }
        float d = digit(shown, q);
        // Dark on light cloth, light on dark.
        vec3 ink = dot(paint[P_Cloth].rgb, vec3(0.3, 0.6, 0.1)) > 0.5 ? paint[P_Number].rgb : vec3(0.97);
        colour = mix(ink, colour, smoothstep(0.09, 0.12, d));
    }
    return colour;
}

// The jockey's back shows the owner's pattern in the colour of the sleeves.
vec3 silks(vec3 p) {
    vec4 own = paint[P_Silks];
    float second = 0.0;
    if (own.w > 2.5)
        second = step(0.0, p.z * (p.x - 0.09));
    else if (own.w > 1.5)
        second = step(abs(p.z + 0.7 * (p.x - 0.09)), 0.045);
    else if (own.w > 0.5)
        second = step(0.5, fract(p.x * 7.0));
    return mix(own.rgb, paint[P_Sleeves].rgb, second);
}

// A seam down the seat, and folds where the cloth is bent: below the seat and behind the knee.
vec3 breeches(vec3 p) {
    p.z = abs(p.z);
    const vec3 hip = vec3(-0.10, 1.785, 0.082), thigh = vec3(0.23, -0.26, 0.14);
    float along = dot(p - hip, thigh) / dot(thigh, thigh);
    // Each fold darkens slowly, and ends in an edge.
    float fold = fract(5.5 * along + 2.5 * p.x + 0.25 * wave(35.0 * p.z));
    fold *= fold * (1.0 - smoothstep(0.90, 1.0, fold));
    float bent = max(1.0 - smoothstep(0.04, 0.24, abs(along - 0.26)), 1.0 - smoothstep(0.02, 0.18, abs(along - 0.95)));
    float seam = (1.0 - smoothstep(0.001, 0.005, p.z)) * step(p.x, -0.08);
    return paint[P_Breeches].rgb * (1.0 - 0.2 * bent * fold - 0.24 * seam);
}

// Riding boots have a cuff of brown leather.
vec3 boots(vec3 p) {
    float up = dot(p - vec3(0.1, 1.425, 0.0), vec3(0.638, 0.770, 0.0));
    return mix(paint[P_Boots].rgb, vec3(0.50, 0.29, 0.17), smoothstep(-0.012, -0.008, up));
}

vec3 surface(vec3 rest, vec2 uv, vec4 colour, out vec2 finish) {
    int slot = int(colour.r * 255.0 + 0.5);
    vec3 p = rest.zyx;
    finish = vec2(0.10, 0.0);
    // HAS_ tells which paints this part of the model holds; the others must not be worked out for nothing.
#ifdef HAS_Base
    if (slot == P_Base) {
        finish.x = 0.16;
        return coat(p, vec4(uv, colour.gb));
    }
#endif
#ifdef HAS_Eye
    if (slot == P_Eye)
        return eye(p, finish);
#endif
#ifdef HAS_Cloth
    if (slot == P_Cloth)
        return cloth(uv);
#endif
#ifdef HAS_Silks
    if (slot == P_Silks)
        return silks(p);
#endif
#ifdef HAS_Breeches
    if (slot == P_Breeches)
        return breeches(p);
#endif
#ifdef HAS_Wrap
    // A bandage ends in a band of its second colour, above what the lower boots reach.
    if (slot == P_Wrap && p.y > 0.435)
        slot = P_WrapTrim;
#endif
#ifdef HAS_Boots
    if (slot == P_Boots) {
        finish.x = 0.35;
        return boots(p);
    }
#endif
    if (slot == P_Steel || slot == P_Cap || slot == P_Goggles)
        finish.x = 0.35;
    float tone = colour.g - 128.0 / 255.0;
    return paint[slot].rgb * (1.0 + 2.2 * tone) + 0.25 * tone;
}
